/*
 * Fills BattleTables.Instance with eight cards, three buffs and one monster, and returns a hero
 * who holds two of each card. The Effects strings are the source: AddCard splits one into its
 * effects, Intention turns each into a row of its own, and cards and buffs refer to these rows by
 * key.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A small set of ordinary cards, so that the rules' speed can be measured whatever the game's tables hold.</summary>
internal static class SampleBattle
{
    /// <summary>
    /// An effect is a function and its arguments, split by semicolons, then @ and the target; a bar
    /// joins several effects. The buffs named here, 1, 2 and 68, need rows of their own, which
    /// FillTables adds.
    /// </summary>
    private static readonly string[] Effects =
    [
        "PhysicalDamage;6@Enemy", "PhysicalDamage;9@Enemy", "AddBuff;1;6@Self", "AddBuff;1;9@Self", "AddBuff;68;3@Enemy", "AddBuff;2;1@Self",
        "PhysicalDamage;4@Enemy|AddBuff;1;4@Self", "MagicDamage;3@Enemy|MagicDamage;3@Enemy|DrawCard;1@Self",
    ];

    public static HeroData FillTables()
    {
        var tables = BattleTables.Instance;
        tables.Default = new DefaultConfigure { MaxCard = 10, MonLvC = "", MonLvB = "", MonLvA = "", MonLvS = "" };
        AddBuff(tables, 1);
        // The arguments are worked out first, so both intentions are in the tables before the buff
        // that names them.
        AddBuff(tables, 68, Intention(tables, "poison", "Damage;2@Self", "WhenRoleStartTurn"), Intention(tables, "poisonLess", "AddBuff;68;-1@Self", "WhenRoleEndTurn"));
        AddBuff(tables, 2, Intention(tables, "anger", "AddBuff;1;1@Self", "AfterRoleCardPlayed"));
        // Of no job: one would bring buffs of the game's tables along.
        var hero = new HeroData
        {
            job = 0, hp = 70, maxhp = 70, action = 3, cardNum = 5, maxHandCard = 10, StartHandNumber = 5, criticalDamage = 1.5f, StandardCritalRate = 0.1f,
        };
        string monsterDeck = "";
        for (int i = 0; i < Effects.Length; i++)
        {
            AddCard(tables, i + 1, Effects[i]);
            hero.cards.AddRange([i + 1, i + 1]);
            // Only the first five cards go to the monster, two of each: "1;2|2;2|3;2|4;2|5;2|".
            monsterDeck += i < 5 ? FormattableString.Invariant($"{i + 1};2|") : "";
        }

        tables.Add(new MonsterConfig
        {
            ID = 1, name = "sample", hp = 110, cards = 3, actions = 2, MaxDizziness = 60, cardSlot = monsterDeck, cardSlotI = "", goldDrop = "",
        });
        return hero;
    }

    private static void AddCard(BattleTables tables, int id, string effects)
    {
        var keys = new List<string>();
        foreach (string effect in effects.Split('|'))
        {
            // The count is read before the key is added, so card 7 with its two effects gets
            // card7_0 and card7_1.
            keys.Add(Intention(tables, FormattableString.Invariant($"card{id}_{keys.Count}"), effect, "NULL"));
        }

        tables.Add(new NewCard
        {
            id = id, name = id.ToString(CultureInfo.InvariantCulture), costIconType = 2, actionCost = 1, manaCost = -1, drawCardType = id % 3,
            Intentions = string.Join('|', keys), Conditions = "NULL", backlightCondition = "NULL", SavedValues = "",
        });
    }

    private static string Intention(BattleTables tables, string key, string effect, string timing)
    {
        // "AddBuff;68;3@Enemy" becomes the functions AddBuff, 68 and 3 with the target Enemy. An
        // effect without @ would fail at parts[1].
        string[] parts = effect.Split('@');
        var row = new Intention
        {
            proro_key_1 = key, name = key, timing = timing, timingActionRole = "Self", target = parts[1], isFunctionByBuffLayer = "0", priority = 100,
        };
        row.functions.AddRange(parts[0].Split(';'));
        tables.Add(row);
        return key;
    }

    private static void AddBuff(BattleTables tables, int id, params string[] intentions) => tables.Add(new Buff
    {
        id = id, name = id.ToString(CultureInfo.InvariantCulture), isOverlay = 1, Intentions = string.Join('|', intentions), selfCleaning = "",
    });
}
