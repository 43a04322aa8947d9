namespace Dusmere.Game;

/// <summary>Changes the target's action points, or sets them.</summary>
public sealed class StrikeCommandActionChange(bool isPlayer, bool isTargetSelf, int modifyValue, bool isSetValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>It pays for a played card.</summary>
    public bool isCost { get; init; }

    public int modifyValue { get; } = modifyValue;

    public bool isSetValue { get; } = isSetValue;

    /// <summary>The HUD shows <see cref="m_UIDisplayValue"/> at once.</summary>
    public bool isDirectlyRise { get; init; }

    public int m_UIDisplayValue { get; init; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        target.Action = isSetValue ? modifyValue : target.Action + modifyValue;
    }

    public override string ToString() => $"{base.ToString()} value:{modifyValue}";

    internal override void MeasureIn(CardSimulateResult result) => result.actionCost -= isTargetSelf && isCost ? modifyValue : 0;
}
