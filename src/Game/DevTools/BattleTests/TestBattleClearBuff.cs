namespace Dusmere.Game;

/// <summary>Wipes the HUD's rows of buffs. The buffs themselves stay, and show again at the next change.</summary>
public sealed class TestBattleClearBuff : OneShotSwitch<TestBattleClearBuff>
{
    public bool ClearAllBuff { get; set; } = true;

    public bool IsLogbattleDetail { get; set; }

    public void clearAllBuff() => EventCenter.instance.Raise(new BattleEventTest_ClearBuff());

    protected override void Act()
    {
        if (ClearAllBuff)
        {
            clearAllBuff();
        }

        LogBattle.isLogDetail = IsLogbattleDetail;
    }
}
