namespace Dusmere.Game;

/// <summary>As "GetRandomBuff", but the run's seed doesn't decide it.</summary>
[BattleFunction("GetRealRandomBuff", "Buff-...;int-...;int-...")]
public sealed class FunctionLogicGetRealRandomBuff : FunctionLogicRandomBuffBase
{
    protected override bool IsUseSeed => false;
}
