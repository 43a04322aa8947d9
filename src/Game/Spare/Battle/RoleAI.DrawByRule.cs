/*
 * Draws in two stages: RecycleCard first brings cards marked isRecycle back to the hand, then the
 * rule picks how the rest are drawn. OnDeckEmpty refills the deck from the grave only once it has
 * run out, while any other rule calls ShuffGraveToDeck before drawing. Recycled cards do not lower
 * drawCardNum, but they do take up room in the hand.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

// The other way of drawing a round's cards. It reports straight on the bus, past the replay.
public abstract partial class RoleAI
{
    protected void DrawByRule(AIRule.EShuffleType rule, int drawCardNum, bool isShuffleDeck)
    {
        RecycleCard();
        if (rule == AIRule.EShuffleType.OnDeckEmpty)
        {
            DrawCardDeckToHand(drawCardNum);
        }
        else
        {
            DrawCardWithShuff(isShuffleDeck, drawCardNum);
        }
    }

    private void Report(BaseBattleStrikeCommand command) => dataCenter.Events.Raise(command);

    // The monster's cards come back only from its grave.
    private void RecycleCard()
    {
        var role = RoleData;
        if (role.HandLimit == 0)
        {
            Debug.LogWarning("最大手牌为0，需要删除数据，强制设置为默认配置。");
        }

        // The grave goes first, so the deck gives its cards only if the hand still has room
        // afterwards.
        var fromGrave = RecycleWhileRoom(role.cardGraves, role.GraveToHand);
        var fromDeck = RecycleWhileRoom(role.isPlayer ? role.cardDecks : [], role.DeckToHand);
        // Raised even when both lists are empty.
        Report(new StrikeCommandDrawCardInternal(fromDeck, role, role.isPlayer, isTargetSelf: true, fromGrave));
    }

    /// <summary>
    /// Room is tested once, before the cards of the zone are handed to Recycle.
    /// </summary>
    private List<BattleData_Card> RecycleWhileRoom(List<BattleData_Card> zone, Func<BattleData_Card, BattleData_Card?> toHand) =>
        RoleData.HandNum < HandCardLimit ? Recycle(zone.FindAll(static card => card.config.isRecycle == 1), toHand) : [];

    private void DrawCardWithShuff(bool isShuffleDeck, int drawCardNum)
    {
        // Comes before the count below, though cards in either pile are enough to go on.
        ShuffGraveToDeck(isShuffleDeck, Report);
        if (RoleData.DeckNum + RoleData.GraveNum > 0 && drawCardNum > 0)
        {
            // Copies that an effect has promised are kept for the next usual draw.
            (int promised, RoleData.ExtraCards) = (RoleData.ExtraCards, 0);
            ExecuteDrawCard(drawCardNum, isRecycling: false, isGraveFirst: false, isShufflingDeck: false, isRefilling: false, Report);
            RoleData.ExtraCards = promised;
        }
    }

    // No copies are made.
    private void DrawCardDeckToHand(int drawCardNum)
    {
        var role = RoleData;
        // Room is asked for again before each card, as every pass may fill the hand.
        for (int i = 0; i < drawCardNum && role.CanDrawCard; i++)
        {
            if (role.DeckNum + role.GraveNum == 0)
            {
                Report(new StrikeCommandDrawCardNoCardInternal(isSpecialCard: false, role.isPlayer, isTargetSelf: true));
                return;
            }

            // With 1 card in the deck, 3 in the grave and 2 to draw, the first pass empties the
            // deck; the second moves the 3 over, reports that, and then draws from them.
            if (role.DeckNum == 0)
            {
                var moved = role.isPlayer ? role.AllGraveToDeckBottom() : role.AllGraveToDeckPseudoTop();
                Report(new StrikeCommandGraveCardsToDeckInternal(moved, role.isPlayer, isTargetSelf: true));
            }

            // When the top card cannot go to the hand, it goes to the grave and still uses up one
            // draw.
            Report(role.DeckTopToHand() is { } card
                ? new StrikeCommandDrawCardInternal([card], role, role.isPlayer, isTargetSelf: true)
                : new StrikeCommandDrawCardToGraveInternal([role.DeckTopToGrave()!], role, role.isPlayer, isTargetSelf: true));
        }
    }
}
