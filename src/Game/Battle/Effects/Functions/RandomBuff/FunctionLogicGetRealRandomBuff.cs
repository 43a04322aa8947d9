namespace Dusmere.Game;

/// <summary>Comes out differently when the run is played again.</summary>
[BattleFunction("GetRealRandomBuff")]
public sealed class FunctionLogicGetRealRandomBuff() : FunctionLogicRandomBuffBase(1)
{
    protected override void Execute(ParameterText value) => Give(Draw(Candidates(value), isUseSeed: false));
}
