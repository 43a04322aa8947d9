namespace Dusmere.Game;

/// <summary>Two buffs of the target swap their layers.</summary>
[BattleFunction("ExchangeBuff")]
public sealed class FunctionLogicExchangeBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffA, int buffB)
    {
        int change = AimRole.getBuffLayer(buffB) - AimRole.getBuffLayer(buffA);
        if (AimRole.getRolesBuff(buffA) is not null || AimRole.getRolesBuff(buffB) is not null)
        {
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffA, change, role, intention));
            Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffB, -change, role, intention));
        }
    }
}

/// <summary>Parameters: the buff that grows; the buffs that are used up for it, each a parameter.</summary>
[BattleFunction("ConvertBuffByOther")]
public sealed class FunctionLogicConvertBuffByOther : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (value.Count < 2)
        {
            Debug.LogErrorFormat("FunctionLogicConvertBuffByOther para count error {0}", value);
            return;
        }

        int[] used = new int[value.Count - 1];
        for (int i = 0; i < used.Length; i++)
        {
            used[i] = value.Int(i + 2);
        }

        Queue(new StrikeCommandConvertBuffByOther(isPlayer, isTargetSelf, isClear: true, value.Int(1), used));
    }
}

/// <summary>Parameters: the enemy's buff that is measured; the target's buff that becomes as large.</summary>
[BattleFunction("SetBuffByEnemyBuff")]
public sealed class FunctionLogicSetBuffByEnemyBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int enemyBuff, int aimBuff) => Queue(new StrikeCommandSetBuffByEnemyBuff(isPlayer, isTargetSelf, enemyBuff, aimBuff));
}

/// <summary>Parameters: the acting role's buff that is measured; the target's buff that becomes as large.</summary>
[BattleFunction("SetBuffBySelfBuff")]
public sealed class FunctionLogicSetBuffBySelfBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int selfBuff, int aimBuff) => Queue(new StrikeCommandSetBuffBySelfBuff(isPlayer, isTargetSelf, selfBuff, aimBuff));
}

/// <summary>Parameters: the acting role's buff that is the limit; the target's buff that is lowered to it.</summary>
[BattleFunction("SetBuffTopBySelfBuff")]
public sealed class FunctionLogicSetBuffTopBySelfBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int topBuff, int aimBuff) => Queue(new StrikeCommandSetBuffTopBySelfBuff(isPlayer, isTargetSelf, topBuff, aimBuff));
}

/// <summary>Parameters: whose HP, 0 the acting role's; buff; layers for each lost HP.</summary>
[BattleFunction("SetBuffByLostHp")]
public sealed class FunctionLogicSetBuffByLostHp : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSetBuffByLostHp(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}

/// <summary>Changes the alchemist's oldest buffs by a layer each. Parameters: the buff whose layers count; ratio, whose sign is the change.</summary>
[BattleFunction("ReduceBuffByBuffLayer")]
public sealed class FunctionLogicReduceBuffByBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio) => Queue(new StrikeCommandReduceBuffByBuffLayer(isPlayer, isTargetSelf, buffId, ratio));
}

/// <summary>The enemy's buff becomes the number of stuns so far.</summary>
[BattleFunction("ChangeBuffToStunCount")]
public sealed class FunctionLogicChangeBuffToStunCount : FunctionVKRBattleBase<int>
{
    private const int All = -999;

    protected override void Execute(int buffId)
    {
        int stuns = dataCenter.BattleRecordManager.GetStunCount();
        int change = stuns < 1 ? All : stuns - role.oppositeRole.getBuffLayer(buffId);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, change, role, intention));
    }
}
