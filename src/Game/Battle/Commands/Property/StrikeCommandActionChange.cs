namespace Dusmere.Game;

/// <summary>Changes the target's action points, or sets them.</summary>
public sealed class StrikeCommandActionChange(bool isPlayer, bool isTargetSelf, int modifyValue, bool isSetValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>It pays for a played card.</summary>
    public bool isCost { get; init; }

    public int modifyValue { get; } = modifyValue;

    public bool isSetValue { get; } = isSetValue;

    /// <summary>What the target really gained or lost: nobody loses more than he has.</summary>
    public int RealChange { get; private set; }

    /// <summary>The HUD shows <see cref="m_UIDisplayValue"/> at once.</summary>
    public bool isDirectlyRise { get; init; }

    public int m_UIDisplayValue { get; init; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        int before = target.Action;
        target.Action = isSetValue ? modifyValue : before + modifyValue;
        RealChange = target.Action - before;
    }

    public override string ToString() => $"{base.ToString()} value:{modifyValue}";

    internal override void MeasureIn(CardSimulateResult result) => result.actionCost -= isTargetSelf && isCost ? modifyValue : 0;
}
