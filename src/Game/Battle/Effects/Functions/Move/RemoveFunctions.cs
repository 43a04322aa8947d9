namespace Dusmere.Game;

// Cards leave the battle, or others take their place.

[BattleFunction("RandomRemoveCard")]
public sealed class FunctionLogicRandomRemoveCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomRemoveCard(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("RandomRemoveByID")]
public sealed class FunctionLogicRandomRemoveByID : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) => Queue(new StrikeCommandRemoveOrderNumById(isPlayer, isTargetSelf, cardId, number));
}

/// <summary>Parameters: card type; how many.</summary>
[BattleFunction("RandomRemoveByType")]
public sealed class FunctionLogicRandomRemoveByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) => Queue(new StrikeCommandRandomRemoveByType(isPlayer, isTargetSelf, cardType, number));
}

/// <summary>Parameters: card ids; how many of each; both joined by "-".</summary>
[BattleFunction("RemoveByIdList")]
public sealed class FunctionLogicRemoveByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value)
    {
        if (value.IntList(1).Count == value.IntList(2).Count)
        {
            Queue(new StrikeCommandRemoveByIdList(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2)));
        }
        else
        {
            Debug.LogErrorFormat("FunctionLogicRemoveByIdList para error {0}", value);
        }
    }
}

/// <summary>Parameters: how many; card id of the new cards.</summary>
[BattleFunction("RandomReplaceCard")]
public sealed class FunctionLogicRandomReplaceCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardId) => Queue(new StrikeCommandRandomReplaceCard(isPlayer, isTargetSelf, number, cardId));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("RemoveCard")]
public sealed class FunctionLogicRemoveCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRemoveCard(isPlayer, isTargetSelf, number));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("RemoveCardFromGrave")]
public sealed class FunctionLogicRemoveCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRemoveCardFromGrave(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("RemoveHandCardByElement")]
public sealed class FunctionLogicRemoveHandCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandRemoveHandCardByElement(isPlayer, isTargetSelf, number, element));
}

/// <summary>Parameters: how many can be chosen; card type; card id of the new cards.</summary>
[BattleFunction("ReplaceHandCardByType")]
public sealed class FunctionLogicReplaceHandCardByType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandReplaceHandCardByType(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
