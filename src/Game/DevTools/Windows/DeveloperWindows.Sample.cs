/*
 * Prepares a run for RandomEventDebugUI and a battle for TestTool, where a Shield buff gives the
 * buff list an entry.
 */
namespace Dusmere.Game;

internal sealed class RandomEventDebugUISample : WindowSample<RandomEventDebugUI>
{
    public override SampleStage Stage => SampleStage.Run;
}

internal sealed class TestToolSample : WindowSample<TestTool>
{
    public override SampleStage Stage => SampleStage.Battle;

    protected override void Prepare() => BattleDataCenter.Instance.BattleDataPlayer.AddBuff(BuffLogicManager.Shield, 5);
}
