namespace Dusmere.Game;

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
