namespace Dusmere.Game;

/// <summary>Parameters: how many; buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuffOrderNum")]
public sealed class FunctionLogicGetRandomBuffOrderNum() : FunctionLogicRandomBuffBase(2)
{
    protected override void Execute(ParameterText value) => GiveSeveral(Candidates(value), value.Int(1));
}
