/*
 * Sets a named value by working out the difference to the present one and applying that as a
 * change, through a further command or, for mpAll, on the target itself.
 */
namespace Dusmere.Game;

/// <summary>Sets a value of the target that a table word names.</summary>
public sealed class StrikeCommandSetProperty(int value, string aConfigPropertyName, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int data1 { get; } = value;

    public string aConfigPropertyName { get; } = aConfigPropertyName;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = IntentionTarget();
        // From 5 to 2 the change is -3.
        int change = data1 - target.getPropertyValueByConfig(aConfigPropertyName);
        if (aConfigPropertyName == ConstRoleProperty.mpAll)
        {
            // PropertyChange.Of has no case for mpAll. ReduceMpAll takes the loss, hence the
            // turned sign: -3 becomes 3.
            target.ReduceMpAll(-change);

            // Changes nothing, but lets the HUD follow.
            ExcuteAddOtherCmd(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, 0));
        }
        else if (PropertyChange.Of(aConfigPropertyName, isPlayer, isTargetSelf, change) is { } command)
        {
            ExcuteAddOtherCmd(command);
        }
    }
}
