/*
 * Turns a line of words into a battle and its outcome into a line of the same form. A subclass
 * passes its hero to the constructor, calls Begin once, and then gives each row to Check, which
 * runs the plays through Act in order and reads the results through Measure. Both are virtual, so
 * a subclass can add words and leave the rest to the base. Names that aren't special end in Find,
 * which decides whose buff is meant. Errors logged by the engine are collected along the way and
 * fail the row.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>
/// What the heroes' tables of tests share: a battle against a sturdy enemy, and the words in which a case is written. A play is a
/// card's name, ":name" to hold it only, "again" for the last one once more, "!name" for a skill or potion, "+name" for the buff of a
/// rune or talent; "end" and "gnawed" end the turn without and with an attack, "dawn" and "dusk" are just the moment at which a turn
/// starts or ends. A result is "name=value", which as a play sets the value. What harms and what has "foe_" before it is the enemy's.
/// </summary>
public abstract class HeroRowsTests : IDisposable
{
    protected const int EnemyLife = 1000;
    protected const int Tickle = 980011;

    private readonly TestGame game = new();
    private readonly string hero;

    protected HeroRowsTests(string hero, Func<HeroData> create)
    {
        this.hero = hero;
        ConfigureManager.ShareTables();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                Errors.Add(text);
            }
        };
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        var data = PlayerData.Instance.heroData = create();
        // Gives the job its four skills by number: job 9 gets 30901 to 30904. "!name" plays can
        // find them in the battle's slots.
        data.skills.AddRange(Enumerable.Range(30001 + (100 * data.job), 4).Select(static id => new SkillData { id = id }));
        Battle = new HeadlessBattle(new BattleFight(1101));
    }

    protected static ConfigureManager Tables => ConfigureManager.Instance;

    protected HeadlessBattle Battle { get; }

    protected List<string> Errors { get; } = [];

    protected BattleData_Role Player => Battle.Center.BattleDataPlayer;

    protected BattleData_Role Enemy => Battle.Center.BattleDataMonster;

    public void Dispose()
    {
        // The battle goes before the game it runs in, the reverse of the order in which they were
        // made.
        Battle.Dispose();
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Separate from the constructor, so that a subclass can prepare something before the start.
    /// The enemy's life is set after it, and "damage" is counted down from that same EnemyLife.
    /// </summary>
    protected void Begin()
    {
        Battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
    }

    protected void Check(string plays, string results)
    {
        Array.ForEach(plays.Split(' ', StringSplitOptions.RemoveEmptyEntries), Act);

        var names = results.Split(' ').Select(static result => result.Split('=')[0]);
        // The expected line is rebuilt from its own names and the measured values, so a failure
        // shows all the results of the row at once, in the order written.
        Assert.Equal(results, string.Join(' ', names.Select(name => FormattableString.Invariant($"{name}={Measure(name)}"))));
        Assert.Empty(Errors);
    }

    protected NewCard Card(string name) =>
        Named(Tables.GetAllCard()!.Values, static card => card.name, $"card_{hero}_{name}", $"card_{name}", $"soul_{name}");

    protected int Buff(string name) =>
        Named(Tables.GetAllBuff()!.Values, static buff => buff.name, $"buff_{hero}_{name}", $"buff_{name}").id;

    protected BattleData_Card Make(string name) => BattleData_Card.CreateCard(Card(name).id, Player)!;

    protected BattleData_Card Hold(string name) => Player.AddHandCard(Make(name))!;

    protected virtual void Act(string play)
    {
        switch (play)
        {
            case "end" or "gnawed":
                // Without his unfrozen cards the enemy can't attack with them, and frozen ones
                // stay to be counted. FindAll makes a new list, so the hand may shrink during the
                // loop.
                Enemy.cardHands.FindAll(static card => !card.IsFrozen).ForEach(card => Enemy.HandToGrave(card));
                if (play == "gnawed")
                {
                    Enemy.AddHandCard(BattleData_Card.CreateCard(Tickle, Enemy)!);
                }

                Battle.EndTurn();
                break;
            case "dawn" or "dusk":
                Battle.Center.Timings.RaiseTiming(play == "dawn" ? new TimingWhenRoleStartTurn(Player) : new TimingWhenRoleEndTurn(Player));
                break;
            case "again":
                // Needs a card played earlier in the row that now lies in the grave.
                Battle.Play(Player.GraveToHand(Battle.Center.BattleInfo.lastCardPlayed!)!);
                break;
            case [':', .. var held]:
                Hold(held);
                break;
            case ['+', .. var rune]:
                Player.AddBuff(Buff(rune), 1, isFromRune: true);
                break;
            case ['!', .. var skill]:
                Battle.Use(Named(Battle.Center.Skills.Slots, static slot => slot.Config.name, $"skill_{hero}_{skill}", $"potion_{skill}"));
                break;
            default:
                if (play.Split('=') is [var name, var value])
                {
                    Set(name, int.Parse(value, CultureInfo.InvariantCulture));
                }
                else
                {
                    Battle.Play(Hold(play));
                }

                break;
        }
    }

    protected virtual object Measure(string name) => name switch
    {
        "damage" => EnemyLife - Enemy.heroData.hp,
        "life" => Player.heroData.hp,
        "foe_life" => int.Max(0, Enemy.heroData.hp),
        "coins" => Player.heroData.coin,
        "action" => Player.Action,
        "mana" => Player.MpAll,
        "shield" => Player.GetShieldLayer(),
        "held" => Player.HandNum,
        "foe_held" => Enemy.HandNum,
        "frozen" => Enemy.cardHands.Count(static card => card.IsFrozen),
        "freeCards" => Player.cardHands.Count(static card => card.TempActionCost == 0),
        "grave" => Player.GraveNum,
        _ => LayersOf(Find(name)),
    };

    /// <summary>
    /// The order of the names decides, not that of the table: the hero's own row wins over a common
    /// one. A name found nowhere throws, so a misspelt word fails its row.
    /// </summary>
    private static T Named<T>(IEnumerable<T> rows, Func<T, string?> nameOf, params string[] names) =>
        names.SelectMany(name => rows.Where(row => nameOf(row) == name)).First();

    private static int LayersOf((BattleData_Role Role, int Buff) found) => found.Role.getBuffLayer(found.Buff);

    private void Set(string name, int value)
    {
        switch (name)
        {
            case "life":
                Player.heroData.hp = value;
                break;
            case "foe_life":
                Enemy.heroData.hp = value;
                break;
            case "action":
                Player.Action = value;
                break;
            default:
                var (role, buff) = Find(name);
                // AddBuff takes a change, not a total. With 20 layers there, "foe_shield=3" adds
                // -17.
                role.AddBuff(buff, value - role.getBuffLayer(buff));
                break;
        }
    }

    /// <summary>
    /// Splits at the first underscore only, so "foe_copied_face" is the enemy's "copied_face",
    /// while "on_red" has no owner in front and is looked up whole on the player. The four harmful
    /// names mean the enemy's when they stand alone; "own_burning" asks for the player's.
    /// </summary>
    private (BattleData_Role Role, int Buff) Find(string name) => name.Split('_', 2) switch
    {
        ["poison" or "limp" or "burning" or "chill"] => (Enemy, Buff(name)),
        ["foe", var buff] => (Enemy, Buff(buff)),
        ["own", var buff] => (Player, Buff(buff)),
        _ => (Player, Buff(name)),
    };
}
