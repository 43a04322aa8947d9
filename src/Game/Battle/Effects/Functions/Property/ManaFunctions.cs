namespace Dusmere.Game;

[BattleFunction("AddMana")]
public sealed class FunctionLogicAddRoleMp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandManaPointsChange(isPlayer, isTargetSelf, change, isSetValue: false));
}

/// <summary>Changes what the hero brings into battles.</summary>
[BattleFunction("AddBaseMana")]
public sealed class FunctionLogicAddBaseMana : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeBaseMana(isPlayer, isTargetSelf, change));
}

/// <summary>Parameter: temporary mana for each mana of the acting role.</summary>
[BattleFunction("AddManaTemporary")]
public sealed class FunctionLogicAddManaTemporary : FunctionVKRBattleBase<float>
{
    protected override void Execute(float ratio) =>
        Queue(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, (int)(role.MpAll * ratio)));
}

[BattleFunction("LoseAllTemporaryMana")]
public sealed class FunctionLogicLoseAllTemporaryMana : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (role.Mpt > 0)
        {
            Queue(new StrikeCommandManaPointTemporaryChange(isPlayer, isTargetSelf, -role.Mpt));
        }
    }
}

/// <summary>Gives a share of the mana back that is paid in this round. Parameter: the share.</summary>
[BattleFunction("ReturnMana")]
public sealed class FunctionLogicReturnMana : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float share)
    {
        int returned = (int)(-strikesFlowManager.GetMpCostCommandsValue(isTargetSelf) * share);
        Queue(new StrikeCommandManaPointsChange(isPlayer, isTargetSelf, returned, isSetValue: false));
    }
}
