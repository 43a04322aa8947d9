namespace Dusmere.Game;

/// <summary>Parameters: buff; layers for each point; property word of the acting role.</summary>
[BattleFunction("AddBuffBySelfProperty")]
public sealed class FunctionLogicAddBuffBySelfProperty : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(2) * role.getPropertyValueByConfig(value[3]));
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(1), layers, role, intention));
    }
}
