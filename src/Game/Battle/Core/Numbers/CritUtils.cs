namespace Dusmere.Game;

using System;

public enum CritType
{
    /// <summary>No roll was made.</summary>
    None = 0,
    HighDamage = 1,
    NormalDamage = 2,
    LowDamage = 3,

    /// <summary>The target fled.</summary>
    MissDamage = 4,
}

/// <summary>What the roll of one hit gave.</summary>
public readonly record struct CritData(CritType CritType, float CurrentCritalRate, float StandardCritalRate, float CritDamage)
{
    /// <summary>In a rehearsal: what the roll does to the damage on average, so that no plan counts on luck.</summary>
    public float? MeanFactor { get; init; }

    /// <summary>For a hit that never rolls.</summary>
    public static CritData DefaultData(BattleData_Role role) =>
        new(CritType.NormalDamage, role.heroData.CurrentCritalRate, role.heroData.StandardCritalRate, 1);

    public override string ToString() => $"{CritType}_{CurrentCritalRate}_{StandardCritalRate}";
}

/// <summary>Critical hits and evasion. Each miss raises the chance of the next critical hit, each success lowers it.</summary>
public static class CritUtils
{
    public const float MaxFleeRate = 0.6f;

    /// <summary>Rolls a hit of a role and moves its rate on. During a preview nothing is rolled.</summary>
    public static CritData ExcuteCritData(BattleData_Role role, BattleData_Intention intention, StrikesFlowManager strikesFlowManager)
    {
        var hero = role.heroData;
        bool isIndependent = intention.TryGetBuffBelongTo(out var buff) && buff.buffID == BuffLogicManager.IndependentCrit;
        float current = isIndependent ? hero.CurrentIndependentCritalRate : hero.CurrentCritalRate;
        float standard = isIndependent ? hero.StandardIndependentCritalRate : hero.StandardCritalRate;
        float factor = isIndependent ? hero.IndependentCriticalDamage : hero.criticalDamage;
        if (role.dataCenter.IsPreviewingFace)
        {
            return new CritData(CritType.NormalDamage, current, standard, factor);
        }

        int strokes = role.dataCenter.Random.Strokes;
        bool isSuccess = JudgeSuccessOrNot(role.dataCenter.Random, current);
        var type = JudgeCritType(isSuccess, standard, role);
        if (type == CritType.NormalDamage)
        {
            role.dataCenter.Random.Strokes = strokes;
        }

        if (type == CritType.HighDamage)
        {
            strikesFlowManager.AddStrikeData(new StrikeCommandHasCrit(role.isPlayer, intention.isTargetSelf), intention);
        }

        float next = GetNewRateByResult(isSuccess, current, standard);
        if (isIndependent)
        {
            hero.CurrentIndependentCritalRate = next;
        }
        else
        {
            hero.CurrentCritalRate = next;
        }

        float? mean = role.dataCenter.IsSimulating ? MeanFactor(role, standard, current, factor) : null;
        return new CritData(type, current, standard, factor) { MeanFactor = mean };
    }

    private static float MeanFactor(BattleData_Role role, float standard, float current, float factor) =>
        (1 + (standard > 0 ? float.Min(1, Math.Abs(current)) * (factor - 1) : 0))
        * (1 - float.Clamp(role.oppositeRole.heroData.fleeRate, 0, MaxFleeRate));

    public static bool JudgeSuccessOrNot(BattleRandom random, float currentRate) => random.Fraction() <= Math.Abs(currentRate);

    /// <summary>The target always tries to flee, also from a hit that isn't critical.</summary>
    public static CritType JudgeCritType(bool result, float standardCritalRate, BattleData_Role fromRole)
    {
        if (IsFlee(fromRole.dataCenter.Random, float.Min(MaxFleeRate, fromRole.oppositeRole.heroData.fleeRate)))
        {
            return CritType.MissDamage;
        }

        return result && standardCritalRate > 0 ? CritType.HighDamage : CritType.NormalDamage;
    }

    public static bool IsFlee(BattleRandom random, float fleeRate) => 100 * fleeRate > random.Range(1, 101);

    public static float GetNewRateByResult(bool isCritSuccess, float currentRate, float standardRate)
    {
        float current = Math.Abs(currentRate);
        float standard = Math.Abs(standardRate);
        float next = isCritSuccess ? 2 * current * standard / (standard + 1) : current + (standard / 3);
        return currentRate < 0 ? -next : next;
    }

    public static int GetDamage(int damage, CritType type, float critDamage) => type switch
    {
        CritType.MissDamage => 0,
        CritType.HighDamage => (int)(damage * critDamage),
        _ => damage,
    };

    public static float AddCrit(float currentCrit, float dValue) => currentCrit + dValue;
}
