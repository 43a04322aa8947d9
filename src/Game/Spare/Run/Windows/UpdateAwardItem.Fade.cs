namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class UpdateAwardItem
{
    private const float FadeTime = 0.4f;

    /// <summary>Lets the description appear out of the paper.</summary>
    public void FadeDescription()
    {
        DescText.Alpha = 0;
        DescText.FadeTo(1, FadeTime).SetEase(Ease.Linear);
    }
}
