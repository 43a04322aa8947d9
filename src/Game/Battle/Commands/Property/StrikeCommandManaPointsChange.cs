namespace Dusmere.Game;

/// <summary>Changes the target's mana, or sets it.</summary>
public sealed class StrikeCommandManaPointsChange(bool isPlayer, bool isTargetSelf, int apModifyValue, bool isSetValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int apModifyValue { get; } = apModifyValue;

    public bool isSetValue { get; } = isSetValue;

    /// <summary>The HUD shows <see cref="m_UIDisplayValue"/> at once.</summary>
    public bool isDirectlyRise { get; init; }

    public int m_UIDisplayValue { get; init; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        target.Mp = isSetValue ? apModifyValue : target.Mp + apModifyValue;
    }
}
