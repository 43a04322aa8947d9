namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// Controls one side of a battle. Here are the rules of drawing that both sides share. Cards move at once; a report of
/// each batch goes to the view, through the command that asked for the draw if there is one.
/// </summary>
public abstract partial class RoleAI(BattleDataCenter dataCenter)
{
    public abstract BattleData_Role RoleData { get; }

    public int HandCardLimit => RoleData.HandLimit is not 0 and var limit ? limit : dataCenter.Tables.Default.MaxCard;

    protected BattleDataCenter dataCenter { get; } = dataCenter;

    protected EventSubscriptions listening { get; } = new(dataCenter.Events);

    public abstract void init();

    public virtual void Destroy() => listening.RemoveAll();

    /// <summary>Draws what the role draws each round.</summary>
    public void ExecuteRoundDraw(bool isShufflingDeck, bool isRefilling) =>
        ExecuteDrawCard(RoleData.heroData.cardNum, isRecycling: true, isGraveFirst: true, isShufflingDeck, isRefilling, onCmd: null);

    /// <summary>Draws cards; what comes into a full hand goes to the grave.</summary>
    /// <param name="drawCardNum">How many; copies made on the way don't count.</param>
    /// <param name="isRecycling">First, played cards that return do so.</param>
    /// <param name="isGraveFirst">First, the grave, or the hero's share of it, goes under the deck.</param>
    /// <param name="isShufflingDeck">The monster's deck is shuffled with it.</param>
    /// <param name="isRefilling">An empty deck is refilled from the grave; otherwise the draw ends there.</param>
    /// <param name="onCmd">Takes the reports; none: they go to the view by themselves.</param>
    public void ExecuteDrawCard(
        int drawCardNum, bool isRecycling, bool isGraveFirst, bool isShufflingDeck, bool isRefilling,
        Action<BaseBattleStrikeCommand>? onCmd)
    {
        onCmd ??= ReportAlone;
        if (isRecycling)
        {
            ExecuteRecycleCard(onCmd);
        }

        if (drawCardNum < 1)
        {
            if (!dataCenter.IsSimulating)
            {
                Debug.LogErrorFormat("draw card num : {0}", drawCardNum);
            }

            return;
        }

        var role = RoleData;
        if (!role.CanDrawCard)
        {
            return;
        }

        if (isGraveFirst)
        {
            ShuffGraveToDeck(isShufflingDeck, onCmd);
        }

        var toHand = new List<BattleData_Card>();
        var toGrave = new List<BattleData_Card>();
        bool isRunDry = false;
        for (int drawn = 0; drawn < drawCardNum && !isRunDry;)
        {
            if (role.DeckNum == 0)
            {
                isRunDry = !isRefilling || role.GraveNum == 0;
                if (!isRunDry)
                {
                    var moved = role.isPlayer ? role.AllGraveToDeckBottom() : role.AllGraveToDeckPseudoTop();
                    onCmd(new StrikeCommandGraveCardsToDeckInternal(moved, role.isPlayer, isTargetSelf: true));
                }
            }
            else
            {
                DrawOneCardFromDeck(toHand, toGrave);
                drawn++;
            }
        }

        if (toHand.Count > 0)
        {
            onCmd(new StrikeCommandDrawCardInternal(toHand, role, role.isPlayer, isTargetSelf: true));
        }

        if (toGrave.Count > 0)
        {
            onCmd(new StrikeCommandDrawCardToGraveInternal(toGrave, role, role.isPlayer, isTargetSelf: true));
        }

        if (isRunDry)
        {
            onCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard: false, role.isPlayer, isTargetSelf: true));
        }
    }

    /// <summary>
    /// Moves a card from the deck into the hand, with a copy of it where its row says so. What doesn't fit stays in the deck.
    /// </summary>
    protected void TakeOpeningCard(BattleData_Card card, List<BattleData_Card> taken)
    {
        if (RoleData.DeckToHand(card) is null)
        {
            return;
        }

        taken.Add(card);
        if (card.config.isCopySelfWhenDraw != 0 && RoleData.DeckToHand(PutCopyOnDeck(card)) is { } copy)
        {
            taken.Add(copy);
        }
    }

    // What no intention caused still has to be shown.
    private void ReportAlone(BaseBattleStrikeCommand command) => dataCenter.Logic.NotifyView(null, [command]);

    private void DrawOneCardFromDeck(List<BattleData_Card> toHand, List<BattleData_Card> toGrave)
    {
        if (dataCenter.IsPreviewingFace)
        {
            RoleData.HideTopCard();
        }

        if (RoleData.DeckTopToHand() is not { } card)
        {
            dataCenter.BattleInfo.LastDrawCard = RoleData.DeckTopToGrave()!;
            toGrave.Add(dataCenter.BattleInfo.LastDrawCard);
            return;
        }

        toHand.Add(card);
        int copies = RoleData.ExtraCards + (card.config.isCopySelfWhenDraw != 0 ? 1 : 0);
        RoleData.ExtraCards = 0;
        for (int i = 0; i < copies; i++)
        {
            AddOneCreatedCard(card, toHand, toGrave);
        }
    }

    private BattleData_Card PutCopyOnDeck(BattleData_Card source)
    {
        var copy = BattleData_Card.CreateCard(source);
        dataCenter.Events.Raise(new BattleEventCreateCard(copy, RoleData.isPlayer, ECardZone.Deck));
        RoleData.AddDeckCard(copy, isRandomPos: false);
        return copy;
    }

    private void AddOneCreatedCard(BattleData_Card source, List<BattleData_Card> toHand, List<BattleData_Card> toGrave)
    {
        var copy = PutCopyOnDeck(source);
        if (RoleData.DeckToHand(copy) is not null)
        {
            toHand.Add(copy);
        }
        else if (RoleData.DeckToGrave(copy) is not null)
        {
            toGrave.Add(copy);
        }
    }

    private void ShuffGraveToDeck(bool isShufflingDeck, Action<BaseBattleStrikeCommand> onCmd)
    {
        var role = RoleData;
        if (role.GraveNum == 0)
        {
            return;
        }

        var moved = role.isPlayer ? role.AllGraveToDeckBottomPect(role.ShufflePectRoundStart) : role.AllGraveToDeckPseudoBottom();
        if (!role.isPlayer && isShufflingDeck)
        {
            role.ShuffleDeck();
        }

        onCmd(new StrikeCommandGraveCardsToDeckInternal(moved, role.isPlayer, isTargetSelf: true));
    }

    // Some cards come back to the hand after they were played, wherever they lie by now.
    private void ExecuteRecycleCard(Action<BaseBattleStrikeCommand> onCmd)
    {
        var role = RoleData;
        var fromGrave = Recycle(role.GetGravesCopy(), role.GraveToHand);
        var fromDeck = Recycle(role.GetDeckCardCopy(), role.DeckToHand);
        onCmd(new StrikeCommandDrawCardInternal(fromDeck, role, role.isPlayer, isTargetSelf: true, fromGrave));
    }

    private List<BattleData_Card> Recycle(List<BattleData_Card> zone, Func<BattleData_Card, BattleData_Card?> toHand)
    {
        var moved = new List<BattleData_Card>();
        foreach (var card in zone)
        {
            if (card.config.isRecycle != 0 && card.eLeaveHandType == ELeaveHandType.PLAYED)
            {
                card.eLeaveHandType = ELeaveHandType.NONE;
                if (toHand(card) is not null)
                {
                    moved.Add(card);
                    dataCenter.BattleInfo.LastDrawCard = card;
                }

                if (RoleData.HandNum >= HandCardLimit)
                {
                    break;
                }
            }
        }

        return moved;
    }
}
