namespace Dusmere.Game;

/// <summary>A buff by one of the other side. Parameters: buff; the opposite role's buff that is measured; ratio.</summary>
[BattleFunction("AddBuffByEnemyBuffLayer", "Buff;Buff;number")]
public sealed class FunctionLogicRoleAddBuffByEnemyBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "Function AddBuffByEnemyBuffLayer para is error! :{0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRoleRoleAddBuffByEnemyBuffLayer(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
