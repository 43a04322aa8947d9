namespace Dusmere.Game;

/// <summary>Parameters: buff; the opposite role's buff that is measured; ratio.</summary>
[BattleFunction("AddBuffByEnemyBuffLayer")]
public sealed class FunctionLogicRoleAddBuffByEnemyBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRoleRoleAddBuffByEnemyBuffLayer(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
