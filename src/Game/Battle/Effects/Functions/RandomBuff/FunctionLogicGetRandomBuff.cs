namespace Dusmere.Game;

/// <summary>One of some buffs, drawn by weight. Parameters: buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuff", "Buff-...;int-...;int-...")]
public sealed class FunctionLogicGetRandomBuff : FunctionLogicRandomBuffBase;
