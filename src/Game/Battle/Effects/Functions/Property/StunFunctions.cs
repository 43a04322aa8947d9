namespace Dusmere.Game;

/// <summary>Fills or drains the monster's stun meter.</summary>
[BattleFunction("AddDizziness")]
public sealed class FunctionLogicAddDizziness : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandDizznessChange(isPlayer, isTargetSelf, change, isFromAttack: false));
}

/// <summary>Makes the stun meter hold more or less. Parameter: the share that is added.</summary>
[BattleFunction("AddDizzinessByPercent")]
public sealed class FunctionLogicAddDizzinessByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share) => Queue(new StrikeCommandMaxDizzChange(isPlayer, isTargetSelf, 1 + share));
}

[BattleFunction("ChangeStunCount")]
public sealed class FunctionLogicChangeStunCount : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeStunCount(change, isPlayer, isTargetSelf));
}

/// <summary>Parameter: 0 hides the stun count from those who ask for it, 1 shows it again. Acts at once.</summary>
[BattleFunction("SetStunCountPect")]
public sealed class FunctionLogicSetStunCountPect : FunctionVKRBattleBase<int>
{
    protected override void Execute(int share) => dataCenter.BattleRecordManager.CountStunPect = share;
}

/// <summary>Has no effect; tables may name it.</summary>
[BattleFunction("ChangeDizznessByPercent")]
public sealed class FunctionLogicChangeDizznessByPercent : FunctionVKRBattleBase<float>;
