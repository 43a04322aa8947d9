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
        int change = data1 - target.getPropertyValueByConfig(aConfigPropertyName);
        if (aConfigPropertyName == ConstRoleProperty.mpAll)
        {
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

/// <summary>Adds a multiple of a value to it; the table word names it.</summary>
public sealed class StrikeCommandAddPropertyByMultiple(float multiple, string aConfigPropertyName, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float data1 { get; } = multiple;

    public string aConfigPropertyName { get; } = aConfigPropertyName;

    public override void DealData(BattleDataCenter dataCenter)
    {
        int change = (int)(IntentionTarget().getPropertyValueByConfig(aConfigPropertyName) * data1);
        if (PropertyChange.Of(aConfigPropertyName, isPlayer, isTargetSelf, change) is { } command)
        {
            ExcuteAddOtherCmd(command);
        }
    }
}

internal static class PropertyChange
{
    /// <summary>The command that changes the value of a word; none for a word that can't be changed so.</summary>
    public static BaseBattleStrikeCommand? Of(string word, bool isPlayer, bool isTargetSelf, int change) => word switch
    {
        ConstRoleProperty.hp => new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change),
        ConstRoleProperty.mp => new StrikeCommandManaCost(isPlayer, isTargetSelf, change),
        ConstRoleProperty.action => new StrikeCommandActionChange(isPlayer, isTargetSelf, change, isSetValue: false),
        ConstRoleProperty.coin => new StrikeCommandAddGold(isPlayer, isTargetSelf, change),
        _ => null,
    };
}
