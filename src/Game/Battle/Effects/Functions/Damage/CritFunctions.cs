/*
 * Changes a role's critical rate, critical damage and evasion through commands queued for the
 * target. The two functions that add to a rate also write the target's hero data before they
 * queue, so whatever reads the rate afterwards sees the new value. The others leave hero data
 * alone and rely on their command.
 */
namespace Dusmere.Game;

// The target's chances to strike critically and to evade.

/// <summary>Raises the rate at once, so that the hits of this round profit. Parameter: what is added.</summary>
[BattleFunction("AddCriticalRate")]
public sealed class FunctionLogicAddCriticalRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added)
    {
        var hero = AimRole.heroData;
        hero.StandardCritalRate = CritUtils.AddCrit(hero.StandardCritalRate, added);
        // Must follow the line above, because it copies the new sum; any difference between the
        // current and the standard rate is lost here.
        hero.CurrentCritalRate = hero.StandardCritalRate;
        Queue(new StrikeCommandAddCriticalRate(isPlayer, isTargetSelf, added));
    }
}

[BattleFunction("AddIndependentCritRate")]
public sealed class FunctionLogicAddIndependentCritRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added)
    {
        var hero = AimRole.heroData;
        // The independent rates are a separate pair: the ordinary standard and current rates stay
        // as they are.
        hero.StandardIndependentCritalRate = CritUtils.AddCrit(hero.StandardIndependentCritalRate, added);
        hero.CurrentIndependentCritalRate = hero.StandardIndependentCritalRate;
        Queue(new StrikeCommandAddIndependentCritRate(isPlayer, isTargetSelf, added));
    }
}

[BattleFunction("SetCriticalRate")]
public sealed class FunctionLogicSetCriticalRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetCriticalRate(isPlayer, isTargetSelf, rate));
}

/// <summary>Parameter: the factor.</summary>
[BattleFunction("DoubleCriticalRate")]
public sealed class FunctionLogicDoubleCriticalRate : FunctionVKRBattleBase<int>
{
    protected override void Execute(int factor) => Queue(new StrikeCommandDoubleCriticalRate(isPlayer, isTargetSelf, factor));
}

/// <summary>Parameter: what is added to the factor of critical hits.</summary>
[BattleFunction("AddCriticalDamage")]
public sealed class FunctionLogicAddCriticalDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddCriticalDamage(isPlayer, isTargetSelf, added));
}

/// <summary>Raises the factor by what the acting role has lost of its HP. Parameters: step in percent; hundredths for each step.</summary>
[BattleFunction("AddCriticalDamageByLostHpPercent")]
public sealed class FunctionLogicAddCriticalDamageByLostHpPercent : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int step, int perStep)
    {
        // HP is read from the acting role, while the command goes to the target, which can be
        // another role.
        var hero = role.heroData;
        // Both values are divisors below; if either is zero or less, nothing is queued.
        if (step > 0 && hero.maxhp > 0)
        {
            // Integer division drops unfinished steps, and multiplying by 100 first keeps the
            // percentage from being cut to 0. With maxhp 80, hp 50, step 10 and perStep 5: 3000 /
            // 80 = 37, 37 / 10 = 3 steps, and 15 / 100f adds 0.15.
            int steps = (hero.maxhp - hero.hp) * 100 / hero.maxhp / step;
            Queue(new StrikeCommandAddCriticalDamage(isPlayer, isTargetSelf, perStep * steps / 100f));
        }
    }
}

[BattleFunction("AdddIndependentCritDamage")]
public sealed class FunctionLogicAdddIndependentCritDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAdddIndependentCritDamage(isPlayer, isTargetSelf, added));
}

[BattleFunction("AddFlee")]
public sealed class FunctionLogicAddFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddFlee(isPlayer, isTargetSelf, added));
}

[BattleFunction("SetFlee")]
public sealed class FunctionLogicSetFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetFlee(isPlayer, isTargetSelf, rate));
}
