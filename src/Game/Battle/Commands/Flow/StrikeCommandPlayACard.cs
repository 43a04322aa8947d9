/*
 * Settles where a played card goes and, if that succeeds, records the card in play.
 */
namespace Dusmere.Game;

/// <summary>The played card leaves the hand.</summary>
public sealed class StrikeCommandPlayACard(bool isPlayer, bool isTargetSelf, BattleData_Card cardData)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Card cardData { get; } = cardData;

    /// <summary>Where the card goes this once; effects of the same card may set it.</summary>
    public ECardPlayedTypeOnce CardPlayedTypeOnce { get; set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        // Set before the move, so that code run by the move already finds it on the card.
        cardData.CardPlayedTypeOnce = CardPlayedTypeOnce;
        if (MoveCard(ActionRole(dataCenter)))
        {
            dataCenter.BattleInfo.currentPlayingCard = CardBelongTo;
        }
    }

    /// <summary>
    /// An explicit destination wins; on NULL the card's own settings decide, exile before deck
    /// bottom, with the grave as the default. HAND moves nothing but counts as success, while an
    /// unlisted value returns false and leaves currentPlayingCard unchanged.
    /// </summary>
    private bool MoveCard(BattleData_Role role) => CardPlayedTypeOnce switch
    {
        ECardPlayedTypeOnce.HAND => true,
        ECardPlayedTypeOnce.DECK => role.HandToDeckBottom(cardData),
        ECardPlayedTypeOnce.GRAVE => role.HandToGrave(cardData),
        ECardPlayedTypeOnce.EXILE => role.DeleteCard(cardData),
        not ECardPlayedTypeOnce.NULL => false,
        _ when cardData.temp_isExile == 1 => role.DeleteCard(cardData),
        _ when cardData.config.NotEnterGrave == 1 => role.HandToDeckBottom(cardData),
        _ => role.HandToGrave(cardData),
    };
}
