namespace Dusmere.Game;

/// <summary>Has no effect; tables may name it.</summary>
[BattleFunction("AddPropertyByLostHp", "Buff;number")]
public sealed class FunctionLogicAddPropertyByLostHp : FunctionVKRBattleBase<int, float>;
