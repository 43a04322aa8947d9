namespace Dusmere.Game;

/// <summary>As "GetRandomBuff", but the drawn buff's layers are taken away.</summary>
[BattleFunction("CutRandomBuff", "Buff-...;int-...;int-...")]
public sealed class FunctionLogicCutRandomBuff : FunctionLogicRandomBuffBase
{
    protected override int Sign => -1;
}
