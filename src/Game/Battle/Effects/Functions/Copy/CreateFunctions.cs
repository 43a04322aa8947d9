namespace Dusmere.Game;

// New cards.

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToDeckById")]
public sealed class FunctionLogicCreateCardsToDeckById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) => Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, number));
}

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToDeckTopById")]
public sealed class FunctionLogicCreateCardsToDeckTopById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckTopById(isPlayer, isTargetSelf, cardId, number));
}

/// <summary>Parameters: card type; how many.</summary>
[BattleFunction("CreateCardsToDeckTopByType")]
public sealed class FunctionLogicCreateCardsToDeckTopByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckTopByType(isPlayer, isTargetSelf, cardType, number));
}

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToGraveById")]
public sealed class FunctionLogicCreateCardsToGraveById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) => Queue(new StrikeCommandCreateCardsToGraveById(isPlayer, isTargetSelf, cardId, number));
}

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToHandById")]
public sealed class FunctionLogicCreateCardsToHandById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) => Queue(new StrikeCommandCreateCardsToHandById(isPlayer, isTargetSelf, cardId, number));
}

/// <summary>Parameters: card ids joined by "-"; how many of each.</summary>
[BattleFunction("CreateCardsToHandByIdAndNum")]
public sealed class FunctionLogicCreateCardsToHandByIdAndNum : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCreateCardsToHandByIdAndNum(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}

/// <summary>Parameters: 1 when the cards leave the battle once played; how many; card ids joined by "-", one of which is drawn.</summary>
[BattleFunction("CreateRandCardToHand")]
public sealed class FunctionLogicCreateRandCardToHand : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCreateRandCardToHand(isPlayer, isTargetSelf, value.IntList(3), value.Int(1), value.Int(2)));
}

/// <summary>One card of the ids, anywhere into the deck. Parameters: card ids, each a parameter.</summary>
[BattleFunction("CreateRandCardToDeck")]
public sealed class FunctionLogicCreateRandCardToDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        int cardId = value.Int(1 + dataCenter.Random.Range(0, value.Count));
        Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, 1));
    }
}

/// <summary>The player chooses among new cards. Parameters: how many; how many are offered; card ids, each a parameter.</summary>
[BattleFunction("AddCardBySelectWithinRange")]
public sealed class FunctionLogicAddCardBySelectWithinRange : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        if (value.Count < 3)
        {
            Debug.LogError("AddCardBySelectWithinRange: params count <= 2");
            return;
        }

        int[] cardIds = new int[value.Count - 2];
        for (int i = 0; i < cardIds.Length; i++)
        {
            cardIds[i] = value.Int(i + 3);
        }

        Queue(new StrikeCommandAddCardBySelectWithinRange(isPlayer, isTargetSelf, value.Int(1), value.Int(2), cardIds));
    }
}
