/*
 * Adds two things to the base row: a buff change that concerns a job is also raised as an event
 * for that job's board, and a positive rune number is broadcast. The base class passes on only
 * commands aimed at the side that isPlayer names.
 */
namespace Dusmere.Game;

using static Dusmere.Game.BattleUI_AlchemistFeature;
using static Dusmere.Game.BattleUI_WarriorFeature;

/// <summary>
/// The hero's buffs. One that a rune stands behind lets the rune show itself; one of his own resource is told to his board.
/// </summary>
public sealed class BattleUI_PlayerBuff : BattleUI_BaseRoleBuff
{
    public override bool isPlayer => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleUiEventHidePlayerBuff>(Hide);
        this.Listen<BattleUiEventShowPlayerBuff>(Enter);
    }

    protected override void dealBuffCommond(StrikeCommandRoleAddBuff command)
    {
        // The row may queue this change behind others or leave it out, but the board's event below
        // is raised at once in either case.
        base.dealBuffCommond(command);
        var battle = command.CaptureDataCenter;
        // Most boards get the battle and read it afresh. The alchemist's gets the id, the change
        // and the resulting layers, because it updates its own copy step by step.
        BaseEvent? fresh = command.GetBuffChangedID switch
        {
            BuffIdRed or BuffIdBlue or BuffIdPurple or BuffIdGreen or BuffIdBlack => new BattleUI_FreshWarriorBar(battle),
            11101 or 11102 => new BattleUI_FreshSamuraiBar(battle),
            307 or 308 or 309 or 311 or 1307 or 1308 or 1309 or 1311 => new BattleUI_FreshPaladinBar(battle),
            >= 44001 and <= 44004 => new BattleUI_FreshNecromancerBar(battle),
            (>= BuffLogicManager.FirstAlchemistBuff and <= BuffLogicManager.LastAlchemistBuff) or Slots or DamageBase or DamageAdded =>
                new BattleUI_FreshAlchemistBar(command.GetBuffChangedID, command.RealBuffChangeLayer, command.buffLayerResult),
            _ => null,
        };
        if (fresh is not null)
        {
            EventCenter.instance.Raise(fresh);
        }
    }

    protected override void PlayRuneTrigger(int runeId)
    {
        if (runeId > 0)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnBattleRuneTrigger, runeId);
        }
    }
}
