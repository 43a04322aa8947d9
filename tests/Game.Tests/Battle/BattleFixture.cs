namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>
/// A battle with tables of its own: cards, buffs and intentions are written as a test needs them. Card 1 does nothing; the
/// monster's deck is full of them unless the test gives it others.
/// </summary>
internal sealed class BattleFixture : IDisposable
{
    private readonly GameContext context = new();
    private readonly GameContext.Scope scope;
    private HeadlessBattle? battle;
    private int intentions;

    public BattleFixture(int seed = 7)
    {
        scope = context.Enter();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                Errors.Add(text);
            }
        };
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(seed);
        Tables = BattleTables.Instance;
        Tables.Default = new DefaultConfigure { MaxCard = 10, MonLvC = "", MonLvB = "", MonLvA = "", MonLvS = "" };
        Monster = new MonsterConfig
        {
            ID = 1,
            name = "m",
            hp = 50,
            cards = 1,
            actions = 3,
            mp = 3,
            MaxDizziness = 100,
            cardSlotI = "",
            cardSlot = "1;10",
            goldDrop = "",
        };
        Hero = new HeroData
        {
            hp = 40,
            maxhp = 40,
            action = 3,
            mp = 5,
            cardNum = 1,
            maxHandCard = 10,
            StartHandNumber = 5,
            criticalDamage = 1.5f,
            job = 1,
        };
        Card(1, "FunctionNULL");
    }

    /// <summary>What was logged as an error. A test that expects some clears them; all others fail by them.</summary>
    public List<string> Errors { get; } = [];

    public BattleTables Tables { get; }

    public MonsterConfig Monster { get; }

    public HeroData Hero { get; }

    public HeadlessBattle Battle => battle ?? throw new InvalidOperationException("Start the battle first.");

    public BattleDataCenter Center => Battle.Center;

    public BattleData_Role Player => Center.BattleDataPlayer;

    public BattleData_Role Enemy => Center.BattleDataMonster;

    /// <summary>Makes a card whose effects are written as "key;parameter;..." with an optional target, such as "Damage;5@Enemy".</summary>
    public NewCard Card(int id, params string[] effects)
    {
        var row = new NewCard
        {
            id = id,
            name = "card" + id.ToString(CultureInfo.InvariantCulture),
            costIconType = 2,
            manaCost = -1,
            Intentions = string.Join('|', Array.ConvertAll(effects, effect => Intention(effect).proro_key_1)),
            Conditions = "NULL",
            backlightCondition = "NULL",
            SavedValues = "",
        };
        Tables.Add(row);
        return row;
    }

    public Intention Intention(string effect, string timing = "NULL", string timingRole = "Self", int priority = 0)
    {
        var row = IntentionRow("i" + (++intentions).ToString(CultureInfo.InvariantCulture), effect, timing, timingRole, priority);
        Tables.Add(row);
        return row;
    }

    public static Intention IntentionRow(string key, string effect, string timing, string timingRole, int priority)
    {
        string[] parts = effect.Split('@');
        var row = new Intention
        {
            proro_key_1 = key,
            name = key,
            timing = timing,
            timingActionRole = timingRole,
            target = parts.Length > 1 ? parts[1] : "Self",
            isFunctionByBuffLayer = "0",
            priority = priority,
        };
        row.functions.AddRange(parts[0].Split(';'));
        return row;
    }

    public Buff Buff(int id, params Intention[] effects)
    {
        var row = new Buff
        {
            id = id,
            name = "buff" + id.ToString(CultureInfo.InvariantCulture),
            isOverlay = 1,
            Intentions = string.Join('|', Array.ConvertAll(effects, effect => effect.proro_key_1)),
            selfCleaning = "",
        };
        Tables.Add(row);
        return row;
    }

    /// <summary>Adds a condition to an intention's row.</summary>
    public static Intention When(Intention row, string condition)
    {
        row.conditions.Add(IntentionDataConditionBase.ParseIntentionCondition(condition));
        return row;
    }

    /// <summary>Everything that comes before a battle is built: the run's hero, and whom he fights.</summary>
    public BattleDataCenter Prepare(params int[] cards)
    {
        Hero.cards.AddRange(cards);
        PlayerData.Instance.heroData = Hero;
        Tables.Add(Monster);
        BattleDataCenter.Instance.Fight = new BattleFight(Monster.ID);
        return BattleDataCenter.Instance;
    }

    /// <summary>Starts the battle with these cards in the hero's deck; the opening hand is dealt.</summary>
    public BattleFixture Start(params int[] cards)
    {
        battle = new HeadlessBattle(Prepare(cards).Fight);
        battle.Start();
        return this;
    }

    public BattleData_Card InHand(int id) => Player.GetHandCard(id) ?? throw new InvalidOperationException($"Card {id} isn't in the hand.");

    /// <summary>Puts a card of this id into a hand.</summary>
    public BattleData_Card Give(BattleData_Role role, int id) => role.AddHandCard(BattleData_Card.CreateCard(id, role)!)!;

    /// <summary>Runs effects as those of a card that is free to play.</summary>
    public void Do(params string[] effects)
    {
        Card(999, effects);
        Battle.Play(Give(Player, 999));
    }

    /// <summary>Plays a card of this id from the hand, wherever it lies: it is put there first.</summary>
    public void Play(int id)
    {
        var card = Player.GetHandCard(id) ?? Player.AddHandCard(BattleData_Card.CreateCard(id, Player)!)!;
        Battle.Play(card);
    }

    public void Dispose()
    {
        battle?.Dispose();
        scope.Dispose();
        context.Dispose();
        Assert.Empty(Errors);
    }
}
