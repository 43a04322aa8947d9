namespace Dusmere.Game;

/// <summary>Copies grave cards into the hand. Parameter: how many can be chosen, and how often each is copied.</summary>
[BattleFunction("CopyCardFromGraveToHand", "int")]
public sealed class FunctionLogicCopyCardFromGraveToHand : FunctionVKRBattleBase<int>, ICopiesCards
{
    protected override void Execute(int number) => Queue(new StrikeCommandCopyCardFromGraveToHand(isPlayer, isTargetSelf, number));
}
