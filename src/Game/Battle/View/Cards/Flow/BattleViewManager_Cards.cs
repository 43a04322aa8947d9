namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Directs the cards of a battle. The rules move cards at once and tell of it later, when the replay gets there; each such
/// report becomes steps of one queue, so that the moves are seen in their order however fast the rules ran.
/// </summary>
/// <remarks>
/// Beside this file: cards that come (<c>.Draws</c>), that are played (<c>.Plays</c>) and that go (<c>.Discards</c>), and the
/// check against the rules once everything was shown (<c>.Settling</c>).
/// </remarks>
public sealed partial class BattleViewManager_Cards : RefSingleton<BattleViewManager_Cards>, IFrameHook
{
    private const string ShuffleSound = "choupaizu";

    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private readonly CardAnimQueue viewAnimQueue = new();
    private BattleDataCenter? battle;

    public GamePlayerManager Table { get; set; } = null!;

    public BattleView_CardInput CardInput { get; set; } = null!;

    public BattleView_SelectZone Choice { get; set; } = null!;

    /// <summary>None before the battle is built, and after it was left.</summary>
    public BattleView_SelectLogic? SelectLogic { get; private set; }

    public bool IsInStopLogic => SelectLogic is { IsStopped: true };

    /// <summary>The rules have moved cards of the player, and he hasn't seen it yet: he can neither play nor end his turn.</summary>
    public bool IsHasCardAnimToWait { get; private set; }

    /// <summary>Everything was shown, and all cards lie where they belong.</summary>
    public bool IsIdle => viewAnimQueue.IsIdle && !isUnsettled && !IsAnyCardFlying();

    /// <summary>Joins the battle that was just built: both decks are laid.</summary>
    public void Init()
    {
        battle = BattleDataCenter.Instance;
        SelectLogic = new BattleView_SelectLogic(battle, this, viewAnimQueue);
        CardInput.Init(battle);
        foreach (bool isPlayer in (ReadOnlySpan<bool>)[true, false])
        {
            ViewsOf(battle.GetTargetRole(isPlayer).cardDecks).ForEach(Table.GetTargetRoleZones(isPlayer)._Deck.Put);
        }

        if (battle.isRecovered)
        {
            recoverAllZones(battle);
        }

        ListenToDraws();
        ListenToPlays();
        ListenToDiscards();
        listening.Add<BattleEventPlayerRoundStart>(_ => EnqueueTidying(isKept: true));
        listening.Add<BattleEventPlayerRoundEnd>(_ => EnqueueTidying(isKept: false));
        listening.Add<BattleEventAddCardTranslateCmd>(_ => IsHasCardAnimToWait = isUnsettled = true);
        listening.Add<BattleEventAfterBattleDataChanged>(_ => isUnsettled = true);
        listening.Add<BattleEventPlayerCardPointsChange>(e => WithViewOf(e.CardDataId, CardInput.OnPreviewed));
        listening.Add<BattleEventPlayerFadeSpecialCards>(e => WithViewOf(e.CardDataId, static view => view.CardView.RefreshSpecialLight()));
        listening.Add<BattleEventMonsterCardPointsChange>(_ => WithEnemyHand(static view => view.RefreshDamagePoint()));
        listening.Add<BattleEventMonsterFadeSpecialCards>(_ => WithEnemyHand(static view => view.RefreshSpecialLight()));
    }

    /// <summary>The battle is left: no waiting step runs, and nothing more is heard.</summary>
    public override void Destroy()
    {
        listening.RemoveAll();
        viewAnimQueue.Clear();
        SelectLogic?.Release();
        CardInput.Release();
        (SelectLogic, battle, isUnsettled, playerDraws) = (null, null, false, 0);
    }

    /// <summary>Runs a step after all that were queued before it.</summary>
    public void EnqueueAnim(ViewCardAnimDelegate step)
    {
        if (battle is not null)
        {
            isUnsettled = true;
            viewAnimQueue.EnqueueAnim(step);
        }
    }

    public void DropChoice(StrikeCommandBreakFlow command) => SelectLogic?.Drop();

    public void OnFrame()
    {
        viewAnimQueue.ExcuteAnim(Time.Delta);
        SettleWhenShown();
    }

    /// <summary>Lets cards fly now, from wherever they are to a zone.</summary>
    internal float MoveCardsFromTo(IEnumerable<BattleData_Card> cards, BattleView_BasicZone to) => to.MoveToThis(ViewsOf(cards));

    /// <summary>The steps that hold cards up in the middle of the table, one after the other, long enough for each to be read.</summary>
    internal ViewCardAnimDelegate[] HoldUp(IEnumerable<BattleData_Card> cards, BattleView_RoleZones side)
    {
        BattleData_Card[] all = [.. cards.Distinct()];
        var zone = side._Create;
        return Array.ConvertAll<BattleData_Card, ViewCardAnimDelegate>(all, card => () =>
        {
            MoveCardsFromTo([card], zone);
            int next = Array.IndexOf(all, card) + 1;
            return next == all.Length ? zone.AnimTime + zone.showDetailTime
                : all[next].config.id == card.config.id ? zone.delayForMutilCards
                : zone.nextCardTime;
        });
    }

    protected override void OnDestroyed() => Destroy();

    partial void recoverAllZones(BattleDataCenter restored);

    private List<BattleView_CardEvent> ViewsOf(IEnumerable<BattleData_Card> cards) => [.. cards.Distinct().Select(Table.Creator.ViewOf)];

    private BattleView_RoleZones GetTargetRole(BaseBattleStrikeCommand command) => Table.GetTargetRoleZones(command.IsTargetPlayer);

    private void MoveCardsFromToInAnimQueue(IReadOnlyList<BattleData_Card> cards, BattleView_BasicZone to, string? soundOfEach = null)
    {
        if (cards.Count > 0)
        {
            // Their turn comes after all that is still on its way: time for workers.
            SpriteSets.Current.Unpack(cards.SelectMany(static card => CardFace.PicturesOf(card.config)));
            EnqueueAnim(() =>
            {
                // Each is heard as it sets out.
                for (int i = 0; soundOfEach is not null && i < cards.Count; i++)
                {
                    TimerManager.Instance.addDelayTimerf(i * to.StaggerOf(cards.Count), _ => AudioManager.Shot(soundOfEach), this);
                }

                // The monster's fly while the fight goes on, and others may be drawn from the deck before these are back in it.
                float seconds = MoveCardsFromTo(cards, to);
                return to.IsPlayer && to.Location != CardLocation.Deck ? seconds : 0;
            });
        }
    }

    private void EnqueueSound(string sound) => EnqueueAnim(() =>
    {
        AudioManager.Shot(sound);
        return 0;
    });

    private void EnqueueHoldUp(IEnumerable<BattleData_Card> cards, BattleView_RoleZones side) =>
        Array.ForEach(HoldUp(cards, side), EnqueueAnim);

    // The turn that counts is the one that is seen.
    private void EnqueueTidying(bool isKept) => EnqueueAnim(() =>
    {
        Table.PlayerZone._Hand.KeepPlaces(isKept);
        return 0;
    });

    private void WithViewOf(ulong cardDataId, Action<BattleView_CardEvent> use)
    {
        if (battle?.GetCardById(cardDataId) is { } card && Table.Creator.GetCard(card) is { } view)
        {
            use(view);
        }
    }

    private void WithEnemyHand(Action<BattleView_Card> use)
    {
        foreach (var card in Table.EnemyZone._Hand.Cards)
        {
            use(card.CardView);
        }
    }

    private bool IsAnyCardFlying()
    {
        for (int i = 0; i < Table.Creator.Cards.Count; i++)
        {
            if (Table.Creator.Cards[i] is { CardTransform.IsTweening: true, Object.IsActive: true })
            {
                return true;
            }
        }

        return false;
    }
}
