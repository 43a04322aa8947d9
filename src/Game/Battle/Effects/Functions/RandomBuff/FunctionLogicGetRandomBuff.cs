namespace Dusmere.Game;

/// <summary>Parameters: buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuff")]
public sealed class FunctionLogicGetRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), RandManager.IsBattleCardUseSeed));
}
