namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>
/// Holds every battle of the current game to what it showed: what each card would do, what it would leave in the life bars, and
/// which cards the monster would play. Only chance, a choice of cards and what a drawn card brings about excuse a difference.
/// </summary>
/// <remarks>Make it before the first battle: it must hear of a card before the rules do.</remarks>
public sealed class Promises
{
    private readonly bool isOnScreen;
    private readonly HashSet<BattleData_Card> played = [];
    private readonly HashSet<BattleData_Card> held = [];
    private List<Promise> plan = [];
    private Promise? current;
    private int luck;

    /// <param name="isOnScreen">The screen previews all that it shows. Without one nobody does.</param>
    public Promises(bool isOnScreen)
    {
        this.isOnScreen = isOnScreen;
        var events = EventCenter.instance;
        events.AddListener<BattleEventPlayerPlayCard>(e => OnHeroPlays(e.Card));
        events.AddListener<BattleEventPlayerRoundEnd>(_ => OnHeroIsDone());
        events.AddListener<BattleEventMonsterPlayCard>(e => OnMonsterPlays(e.Card));
        events.AddListener<BattleEvent_AfterCardPlayed>(_ => OnPlayed());
        events.AddListener<BattleEventMonsterRoundEnd>(_ => OnMonsterIsDone());

        // Risen again, it begins its turn anew.
        events.AddListener<BattleEventMonsterRebirthPlayCard>(_ => plan = []);
    }

    /// <summary>How many have been looked after.</summary>
    public int Count { get; private set; }

    /// <summary>What was shown, and what came of it instead.</summary>
    public List<string> Broken { get; } = [];

    private static BattleDataCenter Battle => BattleDataCenter.Instance;

    // How many cards come is foreseen, which ones isn't: the monster plays them, curses act at once, some effects ask for the kind.
    private static bool HasDrawnTheUnforeseen =>
        Battle.BattleInfo.LastDrawCard is { } drawn
        && (!drawn.Role.isPlayer
            || Battle.BattleDataPlayer.cardHands.Exists(static card => card.Type == (int)CardType.Curse)
            || Battle.allIntentions.Any(static effect => Array.Exists(effect.Definition.Conditions, AsksForTheDrawn)));

    private static bool AsksForTheDrawn(IntentionDataConditionBase condition) => condition.Key == "DrawCardType";

    private void OnHeroPlays(BattleData_Card card)
    {
        if (!isOnScreen)
        {
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        }

        (current, luck) = (new Promise(card), Battle.Random.Strokes);
    }

    private void OnHeroIsDone()
    {
        var monster = Battle.BattleDataMonster;
        if (!isOnScreen)
        {
            CardSimulationManager.SimulateTurn(monster);
        }

        played.Clear();
        (plan, luck) = (monster.cardHands.ConvertAll(static card => new Promise(card)), Battle.Random.Strokes);
    }

    private void OnMonsterPlays(BattleData_Card card)
    {
        played.Add(card);
        held.Clear();
        held.UnionWith(Battle.BattleDataMonster.cardHands);
        current = plan.Find(promise => promise.Card == card || promise.Brought.Contains(card));
    }

    private void OnPlayed()
    {
        if (Battle.Random.Strokes != luck || Battle.Logic.IsStopLogic || HasDrawnTheUnforeseen || Battle.BattleDataPlayer.IsDead)
        {
            // What comes later in this turn could not be foreseen, either. And once the hero has fallen, nothing more acts.
            (current, plan) = (null, []);
        }

        if (current is { } promise)
        {
            promise.Done.Add(Battle.Logic.LastPlay);
            if (!promise.Card.Role.isPlayer)
            {
                // What it has brought along may follow it at once, and belongs to what it has shown.
                promise.Brought.AddRange(Battle.BattleDataMonster.cardHands.Where(card => !held.Contains(card)));
            }

            if (promise.Brought.TrueForAll(played.Contains))
            {
                Compare(promise);
            }
        }

        current = null;
    }

    private void OnMonsterIsDone()
    {
        if (Battle.Random.Strokes == luck && !Battle.IsRoleDead)
        {
            plan.FindAll(promise => !promise.Brought.TrueForAll(played.Contains)).ForEach(Compare);
            plan.ForEach(promise => Compare(
                $"{promise.Card.config.name} ({promise.Card.config.id})",
                promise.IsLeftOver ? "stays dark" : "is played",
                played.Contains(promise.Card) ? "is played" : "stays dark"));
        }

        plan = [];
    }

    private void Compare(Promise promise) => Compare(
        $"{promise.Card.config.name} ({promise.Card.config.id})",
        promise.Text,
        Promise.Describe(promise.Card, promise.Done, Battle.BattleDataMonster.IsDead));

    private void Compare(string card, string promised, string happened)
    {
        Count++;
        if (!promised.StartsWith(happened, StringComparison.Ordinal))
        {
            Broken.Add($"{card} in round {Battle.CurrentRoundNum} against {Battle.Fight.MonsterId}"
                + $"\n  promised {promised}\n  happened {happened}"
                + $"\n  now {Battle.getLogRolesBuff(Battle.BattleDataPlayer)} {Battle.getLogRolesBuff(Battle.BattleDataMonster)}");
        }
    }

    /// <summary>What the last preview said about a card, and the screen with it.</summary>
    private sealed class Promise(BattleData_Card card)
    {
        public BattleData_Card Card { get; } = card;

        public bool IsLeftOver { get; } = card.simulaterResult.IsLeftOver;

        /// <summary>Cards that came into the hand with it.</summary>
        public List<BattleData_Card> Brought { get; } = [];

        public CardSimulateResult Done { get; } = new();

        public string Text { get; } = Describe(card, card.simulaterResult, isDeadly: false);

        /// <summary>The bars first, then the card's own numbers; these tell what a deadly card could have done.</summary>
        public static string Describe(BattleData_Card card, CardSimulateResult result, bool isDeadly) =>
            (card.Role.isPlayer ? $"{int.Max(0, result.hp)} life {result.shield} shield {result.poison} poison are left; " : "")
            + (isDeadly ? "" : $"takes {result.CardDamagePoint}, {result.ShieldTaken} more blocked, gives {result.cardShieldPoint} shield");
    }
}
