/*
 * Starts the boss fight and has a single step, set off by the hero's death, which sends him to the
 * camp and closes the stage.
 */
namespace Dusmere.Guide;

using Dusmere.Game;

/// <summary>The boss. Nobody beats him: the stage waits for the hero's fall.</summary>
public sealed class Stage8 : GuideStage
{
    public override void Init()
    {
        base.Init();
        On<BattleEventBattleInited>(_ => Raise(new GuideEventShowBattleMainMenuUI(false)));
        NextOn<GuideEventPlayerDie>(NotBegun);
    }

    /// <summary>
    /// The boss comes from the floor's data, where the battle stages take their monster from a
    /// Cell.
    /// </summary>
    public override void LoadScene() => MapFights.Fight(PlayerData.Instance.Floor.boss, null);

    protected override IGuideStep[] MakeSteps() => [new Stage8End()];
}

public sealed class Stage8End : ClosingStep
{
    public override void Start(object?[] paras)
    {
        Stage9.GoToCamp();
        base.Start(paras);
    }
}
