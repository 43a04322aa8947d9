namespace Dusmere.Game;

// Buffs by cards, counted when the buff is given, or chosen by the player.

/// <summary>Parameters: whose cards, 0 the player's; zone (0 hand, 1 deck, 2 grave); buff; layers for each card; card ids joined by "-".</summary>
[BattleFunction("AddBuffByCardPool")]
public sealed class FunctionLogicAddBuffByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 5;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardPool(
        isPlayer, isTargetSelf, value.Int(1) == 0, value.Int(2), value.Int(3), value.Int(4), value.IntList(5)));
}

/// <summary>Counts the player's cards. Parameters: buff; zone (0 hand, 1 deck, 2 grave, other all); card type; ratio.</summary>
[BattleFunction("AddBuffByCardType")]
public sealed class FunctionLogicAddBuffByDeckCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardType(
        isPlayer, isTargetSelf, value.Int(1), value.Int(3), value.Float(4), value.Int(2), isPlayersCards: true));
}

/// <summary>Counts the monster's cards. Parameters as "AddBuffByCardType".</summary>
[BattleFunction("AddBuffByEnemyCardType")]
public sealed class FunctionLogicAddBuffByEnemyDeckCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardType(
        isPlayer, isTargetSelf, value.Int(1), value.Int(3), value.Float(4), value.Int(2), isPlayersCards: false));
}

/// <summary>By a number that the acting card keeps. Parameters: which, from 1; buff; ratio.</summary>
[BattleFunction("AddBuffByCardValue")]
public sealed class FunctionLogicAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        if (CardBelongTo is { } card)
        {
            Queue(new StrikeCommandAddBuffByCardValue(isPlayer, isTargetSelf, card, value.Int(1), value.Int(2), value.Float(3), role));
        }
    }
}

/// <summary>As "AddBuffByCardValue", but to the other side.</summary>
[BattleFunction("AddOppoBuffByCardValue")]
public sealed class FunctionLogicAddOppoBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value)
    {
        if (CardBelongTo is { } card)
        {
            Queue(new StrikeCommandAddBuffByCardValue(isPlayer, isTargetSelf, card, value.Int(1), value.Int(2), value.Int(3), role.oppositeRole));
        }
    }
}

/// <summary>The player discards any number of cards, each for a layer. Parameters: whose hand, 0 the own; buff.</summary>
[BattleFunction("AddBuffByDiscardCard")]
public sealed class FunctionLogicAddBuffByDiscardCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int side, int buffId) =>
        Queue(new StrikeCommandAddBuffBySelectCard(isPlayer, isTargetSelf, isSelectSelf: side == 0, isRemoving: false, buffId));
}

/// <summary>As "AddBuffByDiscardCard", but the cards leave the battle.</summary>
[BattleFunction("AddBuffByRemoveCard")]
public sealed class FunctionLogicAddBuffByRemoveCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int side, int buffId) =>
        Queue(new StrikeCommandAddBuffBySelectCard(isPlayer, isTargetSelf, isSelectSelf: side == 0, isRemoving: true, buffId));
}
