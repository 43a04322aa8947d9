namespace Dusmere.Game;

/// <summary>Random hand cards of a type leave the battle. Parameters: card type; how many.</summary>
[BattleFunction("RandomRemoveByType", "CardType;int")]
public sealed class FunctionLogicRandomRemoveByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandRandomRemoveByType(isPlayer, isTargetSelf, cardType, number));
}
