/*
 * Follows a run step by step and writes down what came of it, until the run is cleared or the hero
 * first loses. Follow copies the hero's start, then after each step calls NoteHero and NoteBattle
 * in that order, because the growth noted at a boss is built from the floor, level, deck and gold
 * that NoteHero has just stored. Cards played and skills used come in through event listeners
 * instead. Once IsOver holds, the figures stay as they are while the loop steps on to the run's
 * end.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>How one run went, up to the hero's first defeat. Who goes on after that is only watched for errors.</summary>
internal sealed class RunRecord(int number)
{
    private const int MostSteps = 100_000;

    /// <summary>
    /// The fight under way, or null between fights.
    /// </summary>
    private HeadlessBattle? battle;
    /// <summary>
    /// Remembers the fight last taken up, so that a finished one still held by the run isn't
    /// recorded a second time.
    /// </summary>
    private HeadlessBattle? lastBattle;
    private int lifeBefore;
    /// <summary>
    /// The purse at the last look. Gains are measured against it, and it ends up as GoldLeft.
    /// </summary>
    private int coin;

    public int Number => number;

    public bool IsCleared { get; private set; }

    /// <summary>The monster that ended it.</summary>
    public int? EndedBy { get; private set; }

    public int Floor { get; private set; }

    public int Level { get; private set; }

    /// <summary>
    /// Adds up the rises of the purse and ignores its falls: 100, then 80, then 130 gives 50 earned
    /// and 130 left.
    /// </summary>
    public int GoldEarned { get; private set; }

    public int GoldLeft => coin;

    public IReadOnlyList<int> Deck { get; private set; } = [];

    public List<FightRecord> Fights { get; } = [];

    /// <summary>The hero as he first faces a boss of each floor.</summary>
    public Dictionary<int, Growth> AtBoss { get; } = [];

    public List<int> CardsOffered { get; } = [];

    /// <summary>All that joined the deck, upgraded forms too.</summary>
    public List<int> CardsTaken { get; } = [];

    public List<int> CardsPlayed { get; } = [];

    public List<int> SkillsUsed { get; } = [];

    public IReadOnlyList<int> Runes { get; private set; } = [];

    public List<string> Errors { get; } = [];

    private bool IsOver => IsCleared || EndedBy is not null;

    /// <summary>Plays the run until the hero is home, and notes all on the way.</summary>
    public void Follow(HeadlessRun run)
    {
        EventCenter.instance.AddListener<BattleEventPlayerPlayCard>(e => Note(CardsPlayed, e.Card.config.id));
        EventCenter.instance.AddListener<BattleEventReleaseASkill>(e => Note(SkillsUsed, e.BattleDataSkill.Config.id));
        (Deck, coin) = ([.. PlayerData.Instance.Hero.cards], PlayerData.Instance.Hero.coin);
        // The last card choice counted. It outlives other prompts that come on top, so going back
        // to the same choice doesn't count its cards twice.
        Prompt? asked = null;
        for (int steps = 0; run.Step(); steps++)
        {
            // Step number 100,001 is the first to be refused, since steps starts at 0 and is
            // checked after the step is made.
            if (steps == MostSteps || PlayerData.Instance.Hero.coin < 0)
            {
                throw new InvalidOperationException(steps == MostSteps ? "The run never ends." : "The purse is below zero.");
            }

            if (!IsOver)
            {
                NoteHero();
                NoteBattle(run);
                CardsOffered.AddRange(run.Stage.Top is CardChoicePrompt choice && choice != asked ? choice.CardsResult : []);
                asked = run.Stage.Top is CardChoicePrompt ? run.Stage.Top : asked;
                IsCleared = run.IsCleared || run.Stage.Top is ChapterClearPrompt;
            }
        }
    }

    /// <summary>
    /// The listeners stay on after the first defeat, so the check has to be made here for each
    /// event.
    /// </summary>
    private void Note(List<int> list, int id)
    {
        if (!IsOver)
        {
            list.Add(id);
        }
    }

    private void NoteHero()
    {
        var run = PlayerData.Instance;
        var hero = run.Hero;
        // Must come before coin is overwritten on the next line. A gain and a payment within one
        // step count as their difference.
        GoldEarned += int.Max(0, hero.coin - coin);
        (coin, Level, Floor) = (hero.coin, hero.level, run.currentDung?.level ?? Floor);
        Runes = hero.EquipRunes.Count == Runes.Count ? Runes : [.. hero.EquipRunes];
        if (!hero.cards.SequenceEqual(Deck))
        {
            // Takes one copy out for each card of the old deck, so what remains is new: from [1,
            // 1, 2] to [1, 1, 1, 3] leaves [1, 3]. If only the order changed, nothing remains and
            // just the copy of the deck is renewed.
            List<int> gained = [.. hero.cards];
            Deck.ToList().ForEach(card => gained.Remove(card));
            CardsTaken.AddRange(gained);
            Deck = [.. hero.cards];
        }
    }

    private void NoteGrowth()
    {
        if (battle is { Center.IsMonsterBoss: true })
        {
            // A card without a row in the tables counts as not upgraded.
            int upgraded = Deck.Count(card => ConfigureManager.Instance.GetNewCard(card)?.preLvCard > 0);
            AtBoss.TryAdd(
                Floor, new Growth(Level, PlayerData.Instance.Hero.maxhp, Deck.Count, upgraded, Runes.Count, GoldEarned, GoldLeft));
        }
    }

    private void NoteBattle(HeadlessRun run)
    {
        if (battle is null && run.Stage.NextBattle is not null)
        {
            // Renewed at each step while a battle is waiting, so it holds the life with which the
            // hero goes in.
            lifeBefore = PlayerData.Instance.Hero.hp;
        }

        if (battle is null && run.Battle != lastBattle)
        {
            battle = lastBattle = run.Battle;
            NoteGrowth();
        }

        // A fight that the hero gives up, because neither can win it, is a defeat too.
        if (battle is not null && (battle.IsOver || battle.Center.IsAbandon))
        {
            // Life is read from the battle's own hero. With 60 before, 45 after and a maximum of
            // 80, the record says 0.75 before and 0.1875 lost; a hero who gained life in the fight
            // gets a negative loss.
            var hero = battle.Center.BattleDataPlayer.heroData;
            // A hero without life who has nevertheless won the battle isn't counted as beaten.
            bool isLost = battle.Center.IsAbandon || (hero.hp <= 0 && !battle.IsWon);
            double most = hero.maxhp;
            Fights.Add(new FightRecord(
                battle.Center.Fight.MonsterId,
                Floor,
                lifeBefore / most,
                (lifeBefore - hero.hp) / most,
                battle.Center.CurrentRoundNum,
                isLost));
            (EndedBy, battle) = (isLost ? battle.Center.Fight.MonsterId : null, null);
        }
    }
}
