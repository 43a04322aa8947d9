namespace Dusmere.Game;

/// <summary>The hero's buffs. One that a rune stands behind lets the rune show itself.</summary>
public sealed class BattleUI_PlayerBuff : BattleUI_BaseRoleBuff
{
    public override bool isPlayer => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleUiEventShowPlayerBuff>(Enter);
    }

    protected override void OnTriggered(StrikeCommandBuffTriggered command)
    {
        base.OnTriggered(command);
        if (command.runeId > 0)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnBattleRuneTrigger, command.runeId);
        }
    }
}
