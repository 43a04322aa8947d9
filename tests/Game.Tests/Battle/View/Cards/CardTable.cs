/*
 * Opens fights in the real scene with cards, buffs and a monster deck written by the test. Card,
 * Buff and Intention enter rows in the config tables, and Start then opens a fight that uses them,
 * so rows have to be written before it. After that a test acts through Do or the table itself,
 * lets Settle run the replay to its end, and asks AssertTrue whether the table agrees with the
 * rules. Start may be called again for another fight with the same rows.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>A fight in the real scene with cards that the test writes, as in <see cref="BattleFixture"/>. Card 1 does nothing.</summary>
internal sealed class CardTable : IDisposable
{
    /// <summary>
    /// Counts up over the life of the table, so that the keys i1, i2 and so on stay unique when a
    /// card is written again.
    /// </summary>
    private int intentions;

    /// <summary>
    /// Fight is set by its initializer before this body runs; card 1 is there at once because the
    /// default monster deck consists of it.
    /// </summary>
    public CardTable() => Card(1, "FunctionNULL");

    public FightFixture Fight { get; } = new();

    /// <summary>
    /// Null until the first Start, and replaced by each later one; Zones can't be read before that
    /// either.
    /// </summary>
    public BattleViewManager_Cards Cards { get; private set; } = null!;

    /// <summary>What is being tried, for the message of a failure.</summary>
    public string Subject { get; set; } = "";

    public BattleView_RoleZones Zones => Cards.Table.PlayerZone;

    public BattleData_Role Hero => Fight.Hero;

    public static Vector2 Middle => new Vector2(Screen.Current.Width, Screen.Current.Height) / 2;

    /// <summary>
    /// Writes a card under the id and replaces one that has it already. The row is returned so that
    /// a test can set its cost, marks or conditions before Start.
    /// </summary>
    public NewCard Card(int id, params string[] effects)
    {
        // Name, text and picture are borrowed from an existing card, so that the views have
        // something real to show.
        var model = ConfigureManager.Instance.GetNewCard(101)!;
        var row = new NewCard
        {
            id = id,
            name = model.name,
            desc = model.desc,
            picture = model.picture,
            cardType = 1,
            ElementsType = 1,
            costIconType = 2,
            manaCost = -1,
            Intentions = string.Join('|', effects.Select(effect => Intention(effect).proro_key_1)),
            Conditions = "NULL",
            backlightCondition = "NULL",
            extraText = "NULL",
            SavedValues = "5",
        };
        // The row goes into the battle tables and into the manager's dictionary, since cards are
        // looked up in both places.
        BattleTables.Instance.Add(row);
        ConfigureManager.Instance.newCardConfig[id] = row;
        return row;
    }

    /// <summary>
    /// The effects must come from Intention, because the buff holds only their keys.
    /// </summary>
    public void Buff(int id, params Intention[] effects)
    {
        var row = new Buff
        {
            id = id,
            name = "",
            isOverlay = 1,
            buffIcon = "NULL",
            selfCleaning = "",
            Intentions = string.Join('|', effects.Select(effect => effect.proro_key_1)),
        };
        BattleTables.Instance.Add(row);
        ConfigureManager.Instance._allBuffs[id] = row;
    }

    public Intention Intention(string effect, string timing = "NULL", string timingRole = "Self")
    {
        var row = BattleFixture.IntentionRow(
            "i" + (++intentions).ToString(CultureInfo.InvariantCulture), effect, timing, timingRole, priority: 0);
        BattleTables.Instance.Add(row);
        return row;
    }

    /// <summary>Begins a new fight; the hero holds as many of his cards as he may.</summary>
    public void Start(int[] deck, int hand = 5, string monsterDeck = "1;6", int monsterHp = 500)
    {
        var model = ConfigureManager.Instance.GetMonster(1101)!;
        // The row takes the ID of an existing monster and so its prefab. It holds two cards; with
        // the deck "1;6" that leaves four of six in its pile.
        BattleTables.Instance.Add(new MonsterConfig
        {
            ID = model.ID,
            name = model.name,
            prefab = model.prefab,
            skill = "NULL",
            hp = monsterHp,
            cards = 2,
            actions = 2,
            MaxDizziness = 1000,
            cardSlotI = "",
            cardSlot = monsterDeck,
            goldDrop = "",
        });
        Fight.Open(new SingleFight(Job_Type.Warrior, model.ID), hero =>
        {
            // The job's own cards are removed, so that the deck is exactly what the test gave.
            // Three actions a turn allow one card of cost 2, but not two.
            hero.cards.Clear();
            hero.cards.AddRange(deck);
            (hero.StartHandNumber, hero.maxHandCard, hero.cardNum, hero.action, hero.hp, hero.maxhp) = (hand, 10, 2, 3, 500, 500);
        });
        Cards = BattleViewManager_Cards.Instance!;
    }

    public void Do(string script) => Fight.Game.Play(script);

    public void UntilChoice() => Fight.Until(() => Cards.Choice.IsOpen, "the choice");

    /// <summary>Lets time pass until all is shown; of every choice the first cards are taken.</summary>
    public void Settle() => Fight.Until(
        () =>
        {
            // Cards are taken from the front until the number is right: a choice of two takes
            // places 0 and 1. A choice that is valid already gets no more.
            for (int i = 0; Cards.Choice.IsOpen && !Cards.Choice.IsValid; i++)
            {
                Cards.Choice.OnChooseCard(Cards.Choice.ShowingCardList[i].CardData);
            }

            Cards.Choice.Close();
            // Polled again and again, so several choices in a row are answered one after the
            // other. The end of the fight also ends the wait.
            return Fight.Scene.Stage!.IsIdle || Fight.IsOver;
        },
        $"the cards to come to rest {Subject}",
        seconds: 300);

    public void EndTurn()
    {
        // The event covers the monster's turn too, so after Settle the hero is in his next round,
        // unless the fight ended.
        Fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        Settle();
    }

    /// <summary>The table shows what the rules hold, and got there by the moves that were reported.</summary>
    public void AssertTrue() => Assert.Equal((Subject, "", 0), (Subject, string.Join('\n', Cards.Differences()), Cards.Corrections));

    public void Dispose() => Fight.Dispose();
}
