namespace Dusmere.Game;

/// <summary>Several different buffs, drawn by weight. Parameters: how many; buffs; layers; weights.</summary>
[BattleFunction("GetRandomBuffOrderNum")]
public sealed class FunctionLogicGetRandomBuffOrderNum() : FunctionLogicRandomBuffBase(isCounted: true);
