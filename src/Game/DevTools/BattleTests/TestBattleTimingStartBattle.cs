namespace Dusmere.Game;

/// <summary>Wakes once more whatever waits for the battle's start.</summary>
public sealed class TestBattleTimingStartBattle : OneShotSwitch<TestBattleTimingStartBattle>
{
    public bool StartBattle { get; set; } = true;

    public void startBattle() => BattleDataCenter.Instance.Timings.RaiseTiming(new TimingBattleStart());

    protected override void Act()
    {
        if (StartBattle)
        {
            startBattle();
        }
    }
}
