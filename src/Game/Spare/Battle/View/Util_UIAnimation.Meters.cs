namespace Dusmere.Game;

using Dusmere.Engine;

// Movements for meters that the HUD of today does without.
public sealed partial class Util_UIAnimation
{
    private const float StunPointSeconds = 2;

    /// <summary>Moves a fill evenly to its result, and never past it. It ends with its host.</summary>
    public static Tween FadeImagePercentage(Component host, Image img, float result, float finishTime) =>
        img.FillTo(result, finishTime).SetEase(Ease.Linear).SetTarget(host);

    /// <summary>Shows so many stars on a meter, for a moment.</summary>
    public static void PlayDizzAnimation(int p_IconNum, Template p_StunAnimPrefab, SceneObject p_dizzSlider)
    {
        var stars = p_StunAnimPrefab.Copy(p_dizzSlider);
        UIExtern.SetLayer(stars, p_dizzSlider.Layer);
        stars.Get<StunAnim>()?.SetItemNums(p_IconNum);
        stars.Destroy(StunPointSeconds);
    }
}
