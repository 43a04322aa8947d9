namespace Dusmere.Game;

// How the target draws from now on.

/// <summary>Parameter: what is added to the cards drawn each turn.</summary>
[BattleFunction("AddCardDraw")]
public sealed class FunctionLogicAddCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddCardDraw(isPlayer, isTargetSelf, change));
}

[BattleFunction("SetCardDraw")]
public sealed class FunctionLogicSetCardDraw : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSetCardDraw(isPlayer, isTargetSelf, number));
}

[BattleFunction("CantDrawCard")]
public sealed class FunctionLogicCantDrawCard : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeRoleDrawCardState(isPlayer, isTargetSelf, canDrawCard: false));
}

[BattleFunction("RecoverDrawCard")]
public sealed class FunctionLogicRecoverDrawCard : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeRoleDrawCardState(isPlayer, isTargetSelf, canDrawCard: true));
}

/// <summary>Parameter: how many copies the next drawn card brings.</summary>
[BattleFunction("SetNextDrawCardExtra")]
public sealed class FunctionLogicSetNextDrawCardExtra : FunctionVKRBattleBase<int>
{
    protected override void Execute(int copies) => Queue(new StrikeCommandSetNextDrawCardExtra(isPlayer, isTargetSelf, copies));
}

/// <summary>Parameter: the share of the player's grave that returns to the deck each turn.</summary>
[BattleFunction("SetShufflePect")]
public sealed class FunctionLogicSetShufflePect : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share) => Queue(new StrikeCommandSetShufflePect(isPlayer, isTargetSelf, share));
}
