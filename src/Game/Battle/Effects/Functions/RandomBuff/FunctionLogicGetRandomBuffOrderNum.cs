namespace Dusmere.Game;

/// <summary>Several different buffs, drawn by weight. Parameters: how many; buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuffOrderNum", "int;Buff-...;int-...;int-...")]
public sealed class FunctionLogicGetRandomBuffOrderNum() : FunctionLogicRandomBuffBase(isCounted: true);
