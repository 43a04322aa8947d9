namespace Dusmere.Game;

// Buffs by something that is counted when the function runs.

/// <summary>Gives the target a buff by what one of its kin counts.</summary>
public abstract class FunctionLogicAddBuffByCount : FunctionVKRBattleBase<int, float>
{
    /// <summary>Parameters: buff; layers for each thing counted.</summary>
    protected sealed override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, (int)(ratio * Count()), role, intention));

    protected abstract int Count();
}

[BattleFunction("AddBuffByHandCard")]
public sealed class FunctionLogicAddBuffByHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.HandNum;
}

[BattleFunction("AddBuffByEnemyHandCard")]
public sealed class FunctionLogicAddBuffByEnemyHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.HandNum;
}

/// <summary>The card that acts lies in the grave already, but doesn't count.</summary>
[BattleFunction("AddBuffByGraveCard")]
public sealed class FunctionLogicAddBuffByGraveCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => int.Max(0, role.GraveNum - (intention.IsCardIntention ? 1 : 0));
}

[BattleFunction("AddBuffByLostHp")]
public sealed class FunctionLogicAddBuffByLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.maxhp - role.heroData.hp;
}

[BattleFunction("AddBuffByEnemyLostHp")]
public sealed class FunctionLogicAddBuffByEnemyLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.heroData.maxhp - role.oppositeRole.heroData.hp;
}

[BattleFunction("AddBuffByLevel")]
public sealed class FunctionLogicAddBuffByLevel : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.level;
}

/// <summary>Always gives to the acting role. Parameters: buff; layers for each point of its maximum HP.</summary>
[BattleFunction("AddBuffByMaxHp")]
public sealed class FunctionLogicAddBuffByMaxHp : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf: true, buffId, (int)(ratio * role.heroData.maxhp), role, intention));
}

/// <summary>Parameters: buff; percent of the acting role's HP.</summary>
[BattleFunction("AddBuffByHp")]
public sealed class FunctionLogicAddBuffByHp : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int percent) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, percent * role.heroData.hp / 100, role, intention));
}

/// <summary>Parameters: buff; percent of lost HP for each layer.</summary>
[BattleFunction("AddBuffByLostHpPercent")]
public sealed class FunctionLogicAddBuffByLostHpPercent : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int step)
    {
        var hero = role.heroData;
        if (step != 0 && hero.maxhp > 0)
        {
            int layers = (hero.maxhp - hero.hp) * 100 / hero.maxhp / step;
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, role, intention));
        }
    }
}

/// <summary>More of a buff that the acting role has. Parameters: buff; share of its layers.</summary>
[BattleFunction("AddbuffByPercent")]
public sealed class FunctionLogicAddbuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float share)
    {
        if (role.getRolesBuff(buffId) is { } buff)
        {
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, (int)(share * buff.layer), role, intention));
        }
    }
}
