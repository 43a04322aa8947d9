namespace Dusmere.Game;

/// <summary>One of some buffs, drawn by weight. Parameters: buffs; layers; weights, each joined by "-".</summary>
[BattleFunction("GetRandomBuff")]
public sealed class FunctionLogicGetRandomBuff : FunctionLogicRandomBuffBase;
