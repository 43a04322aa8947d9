/*
 * Flashes the screen's edge when a loss leaves the hero low, through the hook that the base calls
 * once the bar is redrawn.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The hero's life. It warns when little is left.</summary>
public sealed class BattleUIPlayerHp : BattleUIHp
{
    private const int LowHp = 19;
    private const float LowPart = 0.3f;

    /// <summary>The screen's scorched edge.</summary>
    public Image PostEdgeLight { get; set; } = null!;

    public override bool isPlayer => true;

    protected override string UIName => "玩家血条";

    protected override void OnLifeChanged(int change, HeroData after)
    {
        // Both limits must hold: 17 of 60 warns, but 19 of 60 is above 0.3 and 20 of 100 is above
        // 19.
        if (change < 0 && after.hp <= LowHp && SafePect(after.hp, after.maxhp) < LowPart)
        {
            BlinkCameraRed();
        }
    }

    private void BlinkCameraRed()
    {
        // An earlier fade is finished first, because its end switches the edge off and would cut
        // the new flash short.
        PostEdgeLight.Object.CompleteTweens();
        PostEdgeLight.Object.SetActive(true);
        PostEdgeLight.Alpha = 1;
        PostEdgeLight.FadeTo(0, 0.7f).SetTarget(PostEdgeLight.Object).OnComplete(() => PostEdgeLight.Object.SetActive(false));
    }
}
