namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// With <see cref="BattleConfig.isAddBuffAnimInQueue"/>, a large copy of a changed buff's sign is stamped on the fighter
/// and sinks to his row.
/// </summary>
internal static class FlyingBuff
{
    /// <summary>From the row up to the fighter's chest.</summary>
    private const float Chest = 130;

    public static void PlayAddBuffOnBody(BattleUI_BaseRoleBuff row, Buff buff, int layers)
    {
        if (layers < 1 && buff.isAlwaysShow == 0)
        {
            return;
        }

        var copy = BattleView_BuffManager.CreateBuffIcon(buff, layers, row.Object).Object;
        var fading = copy.Add<AlphaGroup>();
        (copy.Name, fading.Alpha, fading.TakesPointer) = ("buffAnimationIcon", 0, false);
        (copy.LocalScale, copy.LocalPosition) = (new Vector3(10), new Vector3(0, Chest, 0));
        Tweens.Sequence()
            .Append(fading.FadeTo(1, 0.6f).SetEase(Ease.OutExpo))
            .Join(copy.ScaleTo(1.7f, 0.5f).SetEase(Ease.OutExpo))
            .Join(copy.LocalMoveTo(new Vector3(0, Chest - 10, 0), 0.6f))
            .Append(fading.FadeTo(0, 0.7f))
            .Join(copy.ScaleTo(0.5f, 0.7f))
            .Join(copy.LocalMoveTo(new Vector3(0, Chest - 40, 0), 0.7f))
            .SetTarget(copy)
            .OnComplete(copy.Destroy);
    }
}
