namespace Dusmere.Game;

/// <summary>Takes the drawn buff's layers away.</summary>
[BattleFunction("CutRandomBuff")]
public sealed class FunctionLogicCutRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), RandManager.IsBattleCardUseSeed), sign: -1);
}
