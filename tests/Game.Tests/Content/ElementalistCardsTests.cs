namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: the ground, chill, charge and mana.</summary>
public sealed class ElementalistCardsTests : IDisposable
{
    private const int EnemyLife = 1000;
    private const int Gnaw = 90001;
    private const int CopiedFace = 931031;
    private const int Painter = 900001;

    private readonly TestGame game = new();
    private readonly HeadlessBattle battle;

    public ElementalistCardsTests()
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        var hero = PlayerData.Instance.heroData = new HeroData { job = 9, hp = 80, maxhp = 100, mp = 3, action = 30, cardNum = 1, maxHandCard = 10, cards = { 20001, 20001, 20003, 20003 } };
        hero.skills.AddRange(Enumerable.Range(30901, 4).Select(static id => new SkillData { id = id }));
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
        Player.AddBuff(Painter, 1);
    }

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>
    /// Cards by name, "+name" for a rune, "!name" for a skill, "deck:name" and "hand:name" to put a card there,
    /// "again" for the last card once more, "mimicked" when the enemy steals the next one,
    /// "end" or "gnawed" for the end of a turn without or with an attack.
    /// </summary>
    [Theory]
    [InlineData("static", "damage=5 on_purple=1")]
    [InlineData("spark static", "damage=13 on_red=0 on_purple=1")]
    [InlineData("spark bare_screen static", "damage=13")]
    [InlineData("spark paper_umbrella static", "damage=9")]
    [InlineData("spark end static", "damage=14")]
    [InlineData("paper_umbrella ladle", "damage=6 shield=9 mana=1 action=29")]
    [InlineData("sunset end end", "damage=7 burning=2")]
    [InlineData("sunset chestnuts chestnuts", "damage=24 burning=4")]
    [InlineData("sunset fireworks", "damage=24 burning=0")]
    [InlineData("sunset fireworks_2", "damage=24 burning=3")]
    [InlineData("sunset wildfire", "burning=10")]
    [InlineData("sunset fireside", "shield=14")]
    [InlineData("phoenix again", "damage=40")]
    [InlineData("hand_stove_2 gnawed", "damage=3 burning=2")]
    [InlineData("snowball", "chill=2 frozen=0")]
    [InlineData("snowball snowball paper_umbrella", "chill=1 frozen=1")]
    [InlineData("+ice_lolly snowball paper_umbrella_2 breath snowman", "chill=1 frozen=2")]
    [InlineData("snowman icicle", "damage=16")]
    [InlineData("snowball ice_hole", "damage=23 chill=0")]
    [InlineData("rime paper_umbrella paper_umbrella end", "damage=8")]
    [InlineData("ice_bricks_2 end", "shield=4 glaze=0")]
    [InlineData("amber", "damage=6")]
    [InlineData("amber crackle crackle", "damage=16")]
    [InlineData("jar discharge", "damage=33 charge=0")]
    [InlineData("crackle crackle count", "damage=15")]
    [InlineData("crackle crackle crackle count", "damage=32")]
    [InlineData("dew well", "damage=15 mana=5")]
    [InlineData("tide well", "damage=17 mana=6")]
    [InlineData("tide wave end", "mana=3")]
    [InlineData("flood", "damage=25 mana=0")]
    [InlineData("flood_2", "shield=9 mana=0")]
    [InlineData("spring end end", "mana=7")]
    [InlineData("bleeding paper_umbrella paper_umbrella dew", "damage=4")]
    [InlineData("second_coat spark spark", "damage=12 burning=3")]
    [InlineData("signature bare_bolt bolt_mirror", "damage=29")]
    [InlineData("hand:bolt_fire rubbing", "elements=2")]
    [InlineData("!sneeze", "chill=3 mana=1")]
    [InlineData("!snap", "burning=4")]
    [InlineData("!stamp crackle crackle", "damage=7")]
    [InlineData("deck:bolt_fire !muse", "elements=1")]
    [InlineData("+matchbox spark spark", "burning=4")]
    [InlineData("+bulb crackle crackle crackle crackle crackle", "action=31")]
    [InlineData("+thermometer railing end", "action=31")]
    [InlineData("+chop bolt_ice bolt_ice", "mana=4")]
    [InlineData("+brush_rest hand:bolt_fire gnawed", "life=80")]
    [InlineData("+shell flood end", "mana=2")]
    [InlineData("+prism end", "burning=2 chill=2 charge=1")]
    [InlineData("mimicked railing", "ground_of_enemy=0 on_blue=1")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        foreach (string play in plays.Split(' '))
        {
            Act(play);
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => result.Split('=')[0]).Select(name => $"{name}={Measure(name)}")));
    }

    /// <summary>Stocks are written fire|ice|lightning|dark, trades by the digits of their three elements.</summary>
    [Theory]
    [InlineData("bolt_fire", "4|0|0|0", "")]
    [InlineData("bolt_fire", "3|1|1|0", "231")]
    [InlineData("bolt_fire", "2|4|0|0", "221 221")]
    [InlineData("bolt_fire", "3|1|0|9", null)]
    [InlineData("bolt_mirror", "9|9|9|2", null)]
    [InlineData("screen_fire", "4|0|1|0", null)]
    [InlineData("screen_fire", "6|0|0|0", "112")]
    public void The_sensible_player_trades_only_what_the_recipe_can_spare(string form, string stock, string? trades)
    {
        var plan = Infusion.Plan(0, Card(form), stock.ToElementsInfo('|'));

        Assert.Equal(trades, plan is null ? null : string.Join(' ', plan.Trades.Select(static trade => trade.Id)));
    }

    public void Dispose()
    {
        battle.Dispose();
        game.Dispose();
    }

    private static NewCard Card(string name) => Tables.GetAllCard()!.Values.First(card => card.name == "card_" + name && card.id / 1000 == 20 || card.name == "card_elementalist_" + name);

    private static int Buff(string name) => Tables.GetAllBuff()!.Values.First(buff => buff.name == (name == "burning" ? "buff_" : "buff_elementalist_") + name).id;

    private BattleData_Card Make(string name) => BattleData_Card.CreateCard(Card(name).id, Player)!;

    private void Act(string play)
    {
        switch (play.Split(':'))
        {
            case ["end" or "gnawed"]:
                Enemy.cardHands.FindAll(static card => !card.IsFrozen).ForEach(card => Enemy.HandToGrave(card));
                if (play == "gnawed")
                {
                    Enemy.AddHandCard(BattleData_Card.CreateCard(Gnaw, Enemy)!);
                }

                battle.EndTurn();
                break;
            case ["mimicked"]:
                Enemy.AddBuff(CopiedFace, 1);
                break;
            case ["again"]:
                battle.Play(Player.GraveToHand(battle.Center.BattleInfo.lastCardPlayed!)!);
                break;
            case ["deck", var name]:
                Player.cardDecks.Add(Make(name));
                break;
            case ["hand", var name]:
                Player.AddHandCard(Make(name));
                break;
            case [['+', .. var rune]]:
                Player.AddBuff(Buff(rune), 1, isFromRune: true);
                break;
            case [['!', .. var skill]]:
                battle.Use(battle.Center.Skills.Slots.First(slot => slot.Config.name == "skill_elementalist_" + skill));
                break;
            default:
                battle.Play(Player.AddHandCard(Make(play))!);
                break;
        }
    }

    private int Measure(string name) => name switch
    {
        "damage" => EnemyLife - Enemy.heroData.hp,
        "life" => Player.heroData.hp,
        "action" => Player.Action,
        "mana" => Player.MpAll,
        "shield" => Player.GetShieldLayer(),
        "elements" => Player.HandElementNum,
        "frozen" => Enemy.cardHands.Count(static card => card.IsFrozen),
        "ground_of_enemy" => Enemy.getBuffLayer(Buff("on_blue")),
        "burning" or "chill" => Enemy.getBuffLayer(Buff(name)),
        _ => Player.getBuffLayer(Buff(name)),
    };
}
