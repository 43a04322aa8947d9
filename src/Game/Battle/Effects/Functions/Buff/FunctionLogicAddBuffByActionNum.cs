namespace Dusmere.Game;

/// <summary>Parameters: side; buff; layers for each action point.</summary>
[BattleFunction("AddBuffByActionNum")]
public sealed class FunctionLogicAddBuffByActionNum : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(3) * RoleOfSide(value.Int(1)).Action);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, value.Int(2), layers, role, intention));
    }
}
