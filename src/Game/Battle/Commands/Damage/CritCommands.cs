/*
 * Holds small commands that write to the heroData of the role TargetRole returns, at the moment
 * DealData runs. Two of them override no DealData and just carry a value to be read. Critical
 * rates are kept as a standard and a current value that are written together, while the evade rate
 * and the independent critical damage are held at 0 or above.
 */
namespace Dusmere.Game;

// Changes of the target's chances to strike critically and to evade.

/// <summary>Only tells the view: the function has already raised the rate, so that the hits of this round profit.</summary>
public sealed class StrikeCommandAddCriticalRate(bool isPlayer, bool isTargetSelf, float addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float m_AddValue { get; } = addValue;

    public override string ToString() => $"{base.ToString()};{m_AddValue}";
}

public sealed class StrikeCommandSetCriticalRate(bool isPlayer, bool isTargetSelf, float aimValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float aimValue { get; } = aimValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // Both rates are written, so a current rate that had drifted from the standard one is
        // overwritten too.
        hero.StandardCritalRate = aimValue;
        hero.CurrentCritalRate = aimValue;
    }

    public override string ToString() => $"{base.ToString()};{aimValue}";
}

public sealed class StrikeCommandDoubleCriticalRate(bool isPlayer, bool isTargetSelf, float multiple) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _multiple { get; } = multiple;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.StandardCritalRate *= _multiple;
        // Current is taken from the scaled standard rate, not scaled itself: standard 0.1, current
        // 0.4 and multiple 3 give 0.3 for both.
        hero.CurrentCritalRate = hero.StandardCritalRate;
    }
}

public sealed class StrikeCommandAddCriticalDamage(bool isPlayer, bool isTargetSelf, float addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _addValue { get; } = addValue;

    /// <summary>
    /// A plain sum without a lower bound, unlike the independent critical damage below.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.criticalDamage += _addValue;
}

/// <summary>Only tells the view, as <see cref="StrikeCommandAddCriticalRate"/> does.</summary>
public sealed class StrikeCommandAddIndependentCritRate(bool isPlayer, bool isTargetSelf, float dValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float dValue { get; } = dValue;
}

public sealed class StrikeCommandAdddIndependentCritDamage(bool isPlayer, bool isTargetSelf, float pect) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float pect { get; } = pect;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // The sum is bounded, not the change: 0.5 with a pect of -0.8 ends at 0, and a later 0.2
        // counts up from there.
        hero.IndependentCriticalDamage = float.Max(0, hero.IndependentCriticalDamage + pect);
    }
}

public sealed class StrikeCommandAddFlee(bool isPlayer, bool isTargetSelf, float addValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        // What a reduction takes beyond 0 is lost, so adding the same amount back can end higher
        // than the start: 0.1 less 0.3 is 0, plus 0.3 is 0.3.
        hero.fleeRate = float.Max(0, hero.fleeRate + _addValue);
    }

    public override string ToString() => $"{base.ToString()};{_addValue}";
}

public sealed class StrikeCommandSetFlee(bool isPlayer, bool isTargetSelf, float setValue) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// Bounded here rather than in DealData, so readers of the property see the very value that is
    /// written.
    /// </summary>
    public float _setValue { get; } = float.Max(0, setValue);

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.fleeRate = _setValue;
}
