namespace Dusmere.Game;

/// <summary>Steals from the enemy's hand. Parameters: how many can be chosen; card type.</summary>
[BattleFunction("StealCardFromHandByType", "int;CardType")]
public sealed class FunctionLogicStealCardFromHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardType) =>
        Queue(new StrikeCommandStealCardFromHandByType(isPlayer, isTargetSelf, number, cardType));
}
