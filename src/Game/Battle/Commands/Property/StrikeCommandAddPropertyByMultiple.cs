/*
 * Reads the named value, multiplies it and leaves the change to the command that PropertyChange.Of
 * picks; an unknown word changes nothing.
 */
namespace Dusmere.Game;

/// <summary>Adds a multiple of a value to it; the table word names it.</summary>
public sealed class StrikeCommandAddPropertyByMultiple(float multiple, string aConfigPropertyName, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float data1 { get; } = multiple;

    public string aConfigPropertyName { get; } = aConfigPropertyName;

    public override void DealData(BattleDataCenter dataCenter)
    {
        // The cast cuts toward zero: 7 times 0.5 gives 3, and 7 times -0.5 gives -3.
        int change = (int)(IntentionTarget().getPropertyValueByConfig(aConfigPropertyName) * data1);
        if (PropertyChange.Of(aConfigPropertyName, isPlayer, isTargetSelf, change) is { } command)
        {
            ExcuteAddOtherCmd(command);
        }
    }
}
