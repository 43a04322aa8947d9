/*
 * Commands for three separate mana values: the role's Mp, its temporary Mpt, and the mp in
 * heroData. Each writes its value straight in DealData; only the last one has a floor at zero
 * here.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's mana, or sets it.</summary>
public sealed class StrikeCommandManaPointsChange(bool isPlayer, bool isTargetSelf, int apModifyValue, bool isSetValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int apModifyValue { get; } = apModifyValue;

    public bool isSetValue { get; } = isSetValue;

    /// <summary>The HUD shows <see cref="m_UIDisplayValue"/> at once.</summary>
    public bool isDirectlyRise { get; init; }

    /// <summary>
    /// Only carried along for the view; DealData doesn't use it.
    /// </summary>
    public int m_UIDisplayValue { get; init; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        // With Mp 3 and apModifyValue 2, setting gives 2 and changing gives 5.
        target.Mp = isSetValue ? apModifyValue : target.Mp + apModifyValue;
    }
}

public sealed class StrikeCommandManaPointTemporaryChange(bool isPlayer, bool isTargetSelf, int apModifyValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int apModifyValue { get; } = apModifyValue;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).Mpt += apModifyValue;
}

/// <summary>Changes the mana that the hero brings into battles; the run keeps it.</summary>
public sealed class StrikeCommandChangeBaseMana(bool isPlayer, bool isTargetSelf, int change) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_ChangeMaxMana { get; } = change;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // Writes the hero's mp, not the role's Mp. A base of 2 with a change of -5 ends at 0.
        hero.mp = int.Max(0, hero.mp + m_ChangeMaxMana);
    }
}
