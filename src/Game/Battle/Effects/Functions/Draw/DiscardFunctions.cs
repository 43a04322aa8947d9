namespace Dusmere.Game;

// Cards of the target go to its grave.

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("DiscardCard")]
public sealed class FunctionLogicDiscardCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardCard(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: how many can be chosen; card type.</summary>
[BattleFunction("DiscardCardByType")]
public sealed class FunctionDiscardCardByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardType) => Queue(new StrikeCommandDiscardCardByType(isPlayer, isTargetSelf, number, cardType));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("DiscardFromDeck")]
public sealed class FunctionLogicDiscardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardFromDeck(isPlayer, isTargetSelf, number));
}

/// <summary>The whole hand.</summary>
[BattleFunction("DiscardAll")]
public sealed class FunctionLogicDiscardAll : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDiscardAll(isPlayer, isTargetSelf));
}

[BattleFunction("RandomDiscard")]
public sealed class FunctionLogicRandomDiscard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscard(isPlayer, isTargetSelf, count));
}

/// <summary>Parameters: card type; how many.</summary>
[BattleFunction("RandomDiscardByType")]
public sealed class FunctionLogicRandomDiscardByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int count) => Queue(new StrikeCommandRandomDiscardByType(isPlayer, isTargetSelf, cardType, count));
}

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("RandomDiscardByID")]
public sealed class FunctionLogicDiscardOrderNumById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int count) => Queue(new StrikeCommandDiscardOrderNumById(isPlayer, isTargetSelf, cardId, count));
}

/// <summary>Every hand card with one of the ids. Parameter: card ids joined by "-".</summary>
[BattleFunction("DiscardCardOrderIds")]
public sealed class FunctionLogicDiscardCardOrderIds : FunctionVKRBattleBase<ParameterText>
{
    private const int All = 100;

    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value)
    {
        foreach (int cardId in value.IntList(1))
        {
            Queue(new StrikeCommandDiscardOrderNumById(isPlayer, isTargetSelf, cardId, All));
        }
    }
}

[BattleFunction("RandomDiscardFromDeck")]
public sealed class FunctionLogicRandomDiscardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int count) => Queue(new StrikeCommandRandomDiscardFromDeck(isPlayer, isTargetSelf, count));
}

/// <summary>Parameters: the acting role's buff; layers for each card.</summary>
[BattleFunction("DiscardCardByBuff")]
public sealed class FunctionLogicDiscardCardByBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardByBuff(isPlayer, isTargetSelf, buffId, layers, role));
}

/// <summary>Parameters: the opposite role's buff; layers for each card.</summary>
[BattleFunction("DiscardCardByEnmeyBuff")]
public sealed class FunctionLogicDiscardCardByEnmeyBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardByBuff(isPlayer, isTargetSelf, buffId, layers, role.oppositeRole));
}

/// <summary>As "DiscardCardByBuff", but the layers are spent.</summary>
[BattleFunction("DiscardCardReplaceBuff")]
public sealed class FunctionLogicDiscardCardReplaceBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardReplaceBuff(isPlayer, isTargetSelf, buffId, layers, role));
}

/// <summary>As "DiscardCardByEnmeyBuff", but the layers are spent.</summary>
[BattleFunction("DiscardCardReplaceEnemyBuff")]
public sealed class FunctionLogicDiscardCardReplaceEnemyBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardReplaceBuff(isPlayer, isTargetSelf, buffId, layers, role.oppositeRole));
}
