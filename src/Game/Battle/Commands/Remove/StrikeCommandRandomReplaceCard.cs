namespace Dusmere.Game;

/// <summary>Random hand cards are replaced by new ones.</summary>
public sealed class StrikeCommandRandomReplaceCard(bool isPlayer, bool isTargetSelf, int num, int cardId)
    : StrikeCommandReplaceCards(isPlayer, isTargetSelf, num, cardId)
{
    protected override BattleData_Card? NextCard() => Role.RandomHandCard();
}
