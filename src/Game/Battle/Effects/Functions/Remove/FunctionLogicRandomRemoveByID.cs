namespace Dusmere.Game;

/// <summary>Hand cards of an id leave the battle. Parameters: card id; how many.</summary>
[BattleFunction("RandomRemoveByID", "NewCard;int")]
public sealed class FunctionLogicRandomRemoveByID : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandRemoveOrderNumById(isPlayer, isTargetSelf, cardId, number));
}
