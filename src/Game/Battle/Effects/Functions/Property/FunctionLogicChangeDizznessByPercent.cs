namespace Dusmere.Game;

/// <summary>Has no effect; tables may name it.</summary>
[BattleFunction("ChangeDizznessByPercent", "number")]
public sealed class FunctionLogicChangeDizznessByPercent : FunctionVKRBattleBase<float>;
