namespace Dusmere.Game;

/// <summary>A command that needs an answer from outside the rules: no further intention is taken up until it came.</summary>
public abstract class StrikeCommandBreakFlow(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    private BattleDataCenter? dataCenterOfChoice;

    /// <summary>How many cards are to be chosen; the largest int: any number, at least one.</summary>
    public int NeedSelectNum { get; set; } = needSelectNum;

    public BattleData_Role Role => ActionRole(dataCenter);

    /// <summary>The role at whose cards the choice aims.</summary>
    protected BattleData_Role Target => TargetRole(dataCenter);

    protected BattleDataCenter dataCenter => dataCenterOfChoice ?? BattleDataCenter.Instance;

    public override void DealData(BattleDataCenter dataCenter) => dataCenterOfChoice = dataCenter;

    /// <summary>The text of the choice window.</summary>
    public virtual KeyedText GetDesc() => new("UISelectCard_0", "x");

    public bool IsHasRoleDead() => dataCenter.IsRoleDead;

    internal void ForeToStopBattleLogic(BattleDataCenter dataCenter)
    {
        LogBattle.LogSelectCard(this, "StopLogic");
        ArchivingManager.Instance.stopArchivingNextTime();
        dataCenter.Events.Raise(new BattleEventStopBattleLogic());
    }
}
