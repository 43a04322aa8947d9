namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// What a card or rune would do for the deck that the hero has now, in damage. Each is tried at some moments of a sparring
/// fight with that deck, so a card that spends a resource is worth much exactly when the deck makes it.
/// </summary>
/// <param name="chooser">Makes the choices inside the cards.</param>
/// <param name="seed">Decides the luck of the fights.</param>
/// <param name="company">Cards that are imagined to be in the deck too.</param>
internal sealed class Appraiser(IBattlePlayer chooser, int seed, IReadOnlyList<int>? company = null)
{
    private const int TurnsOfBout = 3;
    private const float TurnsAhead = 3;

    // In action points: a card more is a better choice of what to spend them on, and a cheaper hand needs somebody to play it.
    private const float CardDrawn = 0.45f;
    private const float PointSpared = 0.5f;
    private const float Bulk = 0.7f;
    private const float DeadCard = -10;

    // So many cards and runes may come or go before everything is tried anew.
    private const int ChangesTolerated = 5;

    // Some cards ask for a monster that has lost much of its life, as it has in the later turns of every fight.
    private static readonly float[] MonsterLife = [1, 0.6f, 0.25f];

    // What is only imagined is worth a shorter look, and needn't follow every change.
    private readonly int moments = TurnsOfBout * (company is null ? 2 : 1);

    private readonly Dictionary<int, float> edges = [];
    private (int Floor, int Holdings) triedWith;
    private Judge? judge;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>What playing the card brings beyond what its action points usually do.</summary>
    public float Edge(int card)
    {
        Try([card]);
        return edges[card];
    }

    public float MeanEdgeOfDeck()
    {
        Try(Run.Hero.cards);
        return Run.Hero.cards.Select(card => edges[card]).DefaultIfEmpty().Average();
    }

    /// <summary>Tries all that aren't known yet in one fight, which is quicker than one by one.</summary>
    public void Try(IEnumerable<int> cards)
    {
        ForgetIfStale();
        var unknown = cards.Where(card => !edges.ContainsKey(card)).Distinct().ToList();
        unknown.ForEach(card => edges[card] =
            ConfigureManager.Instance.GetNewCard(card) is { } row && !CardPicker.IsDead(row) ? 0 : DeadCard);
        unknown.RemoveAll(card => edges[card] == DeadCard);
        if (unknown.Count > 0)
        {
            Spar(rehearsal => TryAtSomeMoments(rehearsal, unknown));
        }
    }

    /// <summary>What the buffs that a rune brings into every fight do in one; none for a rune that brings none.</summary>
    public float? GainInFight(Rune rune)
    {
        ForgetIfStale();
        var bearer = new HeroData();
        float? gain = null;
        if (rune.effect?.Contains("Passive") == true)
        {
            Spar(rehearsal =>
            {
                RuneManager.Instance.TriggerCombatEffect(rune.ID, bearer);
                judge!.StartFrom(rehearsal, TurnsAhead + 2);
                gain = bearer.combatBuffs.Sum(given =>
                    given.layer * judge.WorthOfLayer(rehearsal, rehearsal.Hero, given.buff, given.layer));
            });
        }

        return gain;
    }

    private void ForgetIfStale()
    {
        (int Floor, int Holdings) now = (Run.currentDung?.level ?? 1, Run.Hero.cards.Count + Run.Hero.EquipRunes.Count);
        if (now.Floor != triedWith.Floor || (company is null && int.Abs(now.Holdings - triedWith.Holdings) > ChangesTolerated))
        {
            (triedWith, judge) = (now, null);
            edges.Clear();
        }
    }

    private void Spar(Action<Rehearsal> use)
    {
        int partner = SparringGround.PartnerFor(triedWith.Floor);
        GameContext.Current.Get<SparringGround>().Spar(partner, company ?? [], chooser, seed, rehearsal =>
        {
            judge ??= new Judge(rehearsal, new BuffWorths(seed), seed);
            use(rehearsal);
        });
    }

    private void TryAtSomeMoments(Rehearsal rehearsal, List<int> cards)
    {
        var (hero, monster) = (rehearsal.Hero, rehearsal.Monster.heroData);
        int life = hero.heroData.hp;
        using var opening = rehearsal.Mark();
        for (int moment = 0; moment < moments; moment++)
        {
            if (moment % TurnsOfBout == 0)
            {
                opening.GoBack();
            }

            // Sometimes the card opens the turn, sometimes one or two others have been played.
            rehearsal.ImagineDecks(seed + moment);
            Course.MixHand(hero);
            rehearsal.PlayInOrder(hero, most: (moment + (moment / TurnsOfBout)) % TurnsOfBout);
            (hero.heroData.hp, monster.hp) = (life, monster.maxhp = int.Max(monster.maxhp, hero.heroData.maxhp * 3));
            monster.hp = (int)(monster.maxhp * MonsterLife[moment % TurnsOfBout]);
            TryNow(rehearsal, cards);
            monster.hp = monster.maxhp;
            rehearsal.PlayInOrder(hero);
            rehearsal.EndTurn();
            (hero.heroData.hp, monster.hp) = (life, monster.maxhp);
        }
    }

    private void TryNow(Rehearsal rehearsal, List<int> cards)
    {
        var hero = rehearsal.Hero;
        using var now = rehearsal.Mark();
        judge!.StartFrom(rehearsal, TurnsAhead);
        float without = Score();
        foreach (int id in cards)
        {
            now.GoBack();
            var card = BattleData_Card.CreateCard(id, hero)!;
            hero.Action = int.Max(hero.Action, int.Min(card.TempActionCost, hero.heroData.action));
            var (action, discount, hand, deck) = (hero.Action, Judge.DiscountOf(hero), hero.HandNum, hero.DeckNum);
            hero.cardHands.Add(card);

            // A card that is no good now just stays in the hand.
            float edge = -judge.ActionWorth / 2;
            if (rehearsal.TryPlay(card))
            {
                // One that is drawn and thrown away again has been a choice, too.
                int drawn = int.Max(hero.HandNum - hand, deck - hero.DeckNum);
                float actions = Judge.Actions(hero.Action - action) + (PointSpared * (Judge.DiscountOf(hero) - discount))
                    + (CardDrawn * drawn);
                edge = float.Max(edge, (judge.ActionWorth * actions) + Score() - without);
            }

            // A dear card takes the place of several.
            edges[id] += float.Min(edge, 4 * judge.ActionWorth) / (edge > 0 ? float.Max(1, Bulk * card.config.actionCost) : 1) / moments;
        }

        float Score()
        {
            rehearsal.Reseed(seed);
            return judge.EndTurnAndScore(rehearsal);
        }
    }
}
