namespace Dusmere.Game;

/// <summary>Has no effect; tables may name it.</summary>
[BattleFunction("ChangeDizznessByPercent")]
public sealed class FunctionLogicChangeDizznessByPercent : FunctionVKRBattleBase<float>;
