/*
 * Offers the target's whole hand to choose from and exiles each chosen card; the window's text
 * depends on whether the target is the player.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards leave the battle.</summary>
public sealed class StrikeCommandRemoveCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIRemoveCardSelf" : "UIRemoveCardEnemy", NeedSelectNum);

    /// <summary>
    /// A copy keeps the offer steady while Exile shortens the hand.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index) => Exile(card);
}
