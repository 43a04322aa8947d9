namespace Dusmere.Game;

using System;

[BattleFunction("AddHp")]
public sealed class FunctionLogicAddRoleHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change));
}

/// <summary>Parameter: the HP that the target has afterwards.</summary>
[BattleFunction("SetHpValue")]
public sealed class FunctionLogicSetHpValue : FunctionVKRBattleBase<int>
{
    protected override void Execute(int hp) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, hp - AimRole.heroData.hp));
}

/// <summary>Parameter: percent of the target's current HP.</summary>
[BattleFunction("AddHpByCurrentHp")]
public sealed class FunctionLogicAddHpByCurrentHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int percent) =>
        Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, percent * AimRole.heroData.hp / 100));
}

/// <summary>Parameter: share of the target's maximum HP. A loss leaves at least 1, and never wakes the dead.</summary>
[BattleFunction("AddHpByPercent")]
public sealed class FunctionLogicAddHpByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share)
    {
        var hero = AimRole.heroData;
        int change = int.Max((int)(hero.maxhp * share), 1 - hero.hp);
        if (share >= 0 || change <= 0)
        {
            Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change));
        }
    }
}

[BattleFunction("AddMaxHp")]
public sealed class FunctionLogicAddMaxHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, change));
}

/// <summary>Parameter: share of the target's maximum HP.</summary>
[BattleFunction("AddMaxHpByPercent")]
public sealed class FunctionLogicAddMaxHpByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share)
    {
        int max = AimRole.heroData.maxhp;
        Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, int.Max((int)(share * max), 1 - max)));
    }
}

/// <summary>A floor for HP. Parameter: the floor.</summary>
[BattleFunction("LockHp")]
public sealed class FunctionLogicLockHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int floor) => Queue(new StrikeCommandLockHp(isPlayer, isTargetSelf, floor));
}

/// <summary>Parameter: the HP that may still be gained; -1 any.</summary>
[BattleFunction("LockAddHp")]
public sealed class FunctionLogicLockAddHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int limit) => Queue(new StrikeCommandLockAddHp(isPlayer, isTargetSelf, limit));
}

/// <summary>Parameter: the HP that may still be lost; -1 any.</summary>
[BattleFunction("LockSubHp")]
public sealed class FunctionLogicLockSubHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int limit) => Queue(new StrikeCommandLockSubHp(isPlayer, isTargetSelf, limit));
}
