namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the necromancer's real rows. He begins with an empty hand and grave, 12 cards in the deck and 3 psionic points.</summary>
public sealed class NecromancerTests : IDisposable
{
    private const int EnemyLife = 1000;
    private const int Gnaw = 90001;

    private readonly TestGame game = new();
    private readonly HeadlessBattle battle;

    public NecromancerTests()
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        var hero = new HeroData { job = 6, hp = 80, maxhp = 100, action = 30, mp = 3, cardNum = 1, maxHandCard = 10, psionicNum = 3 };
        hero.cards.AddRange(Enumerable.Repeat(Card("shroud").id, 12));
        PlayerData.Instance.heroData = hero;
        hero.skills.AddRange(Enumerable.Range(30601, 4).Select(skill => SkillDataExtern.CreateSkillData(skill)!));
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Stage.Chooser = (_, offered, count) => [.. offered.Take(count)];
        battle.Start();
        Player.GetHandCardCopy().ForEach(card => Player.HandToDeckBottom(card));
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
    }

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>
    /// Cards are played by name, or with ":" only held; "!" uses a skill, "+" adds the buff of a rune or talent, "bone=2" sets layers.
    /// "end" and "gnawed" end the turn without and with an attack. Choices take the first cards.
    /// </summary>
    [Theory]
    // Marks
    [InlineData(":bone_bookmark :mildew trim", "damage=5 bone=1 hand=1 held=0")]
    [InlineData(":bone_bookmark :chip trim chip chip", "damage=20 bone=0")]
    [InlineData(":wisp :shroud shred", "bone=0 moth=1 candle=0 grave=3")]
    [InlineData(":chip corner", "damage=7 bone=1")]
    [InlineData("bone=1 :chip corner", "damage=14 bone=0")]
    [InlineData("bone=5 shroud chip", "damage=11 bone=3")]
    [InlineData("moth=2 shroud", "shield=11 moth=0")]
    [InlineData("hand=2 mildew end", "poison=4 damage=4")]
    [InlineData(":trim :trim trim", "action=30 candle=0")]
    [InlineData(":chip :chip :note :mildew flurry", "bone=2 moth=1 hand=1 held=2")]
    [InlineData("bone=2 splinter", "damage=20")]
    [InlineData("moth=3 hand=1 rubbing", "damage=13 moth=3")]
    [InlineData("moth=3 to_the_flame", "damage=12 moth=0")]
    [InlineData("bone=4 bone_armor_2", "shield=16 bone=2")]
    [InlineData("bone=1 moth=1 hand=1 :trim four_holes_2", "damage=22")]
    [InlineData("patchwork fray :chip :chip shred", "shield=4 poison=1")]
    [InlineData("flute bone=2 chip", "damage=14")]
    [InlineData("lamp end end", "bone=2 candle=2")]
    [InlineData(":chip :chip :chip empty_sleeve", "damage=9")]
    [InlineData(":chip :chip :chip empty_sleeve_2", "damage=18")]
    // The grave
    [InlineData("dig mound", "damage=10 grave=6")]
    [InlineData("guarded dig landslide", "damage=19")]
    [InlineData("dig coffin", "shield=12")]
    [InlineData("dig shroud coffin", "shield=23")]
    [InlineData("knock dig end", "damage=5 grave=0")]
    [InlineData("keeper dig gnawed", "life=80")]
    [InlineData("seal_tomb dig shroud end", "grave=3")]
    [InlineData("funeral_2", "grave=13 held=5")]
    [InlineData("moth_coat_2 end", "shield=3")]
    // Poison
    [InlineData("black_rain spread", "poison=12")]
    [InlineData("black_rain_2", "damage=6 poison=6")]
    [InlineData("black_rain lance", "damage=36 poison=0")]
    [InlineData("black_rain lance_2", "damage=30 poison=3")]
    [InlineData("black_rain quilt", "shield=13")]
    [InlineData("drizzle end end", "poison=4 damage=5")]
    // Souls and psionic points
    [InlineData(":wisp paper_horse", "damage=14")]
    [InlineData("tablet wisp", "shield=4")]
    [InlineData("forest_small return", "held=1 grave=1")]
    [InlineData("borrowed_years", "action=32 psionic=2")]
    [InlineData("spare spare spare borrowed_years", "psionic=0 action=27")]
    [InlineData("spare end dying gnawed", "life=25")]
    [InlineData("miser", "damage=9")]
    [InlineData("reap", "psionic=3")]
    [InlineData("failing reap", "psionic=4")]
    [InlineData("ghost_gate", "held=1")]
    [InlineData("shroud forest_shell", "damage=10")]
    [InlineData("volcano_ember return again", "damage=48")]
    [InlineData("forest_sleep end", "action=31")]
    [InlineData("shroud shroud relic_rank", "damage=24")]
    [InlineData("relic_stage bone_bookmark", "damage=12")]
    [InlineData(":chip :chip volcano_scald", "damage=12")]
    // Skills, talents and runes
    [InlineData(":chip :chip :note !snip", "bone=2 moth=1")]
    [InlineData("!earth", "grave=5 shield=7")]
    [InlineData("!name", "held=2")]
    [InlineData("mildew !ripen", "poison=4 damage=4")]
    [InlineData("+omen_candle opening", "candle=2")]
    [InlineData("+scrap_bag hand=2 mildew mildew", "shield=3")]
    [InlineData(":chip :chip lace", "damage=5 shield=3 bone=2")]
    [InlineData("+thread_snips +dustpan :chip shred", "damage=3 shield=1 grave=4")]
    [InlineData("+punch +stencil bone=1 moth=1 hand=1 candle=1 end", "bone=2 action=31")]
    [InlineData("+bone_needle +bone_die bone=2 chip chip", "poison=1 moth=1")]
    [InlineData("+fishbone bone=2 end", "damage=5 bone=2")]
    [InlineData("+silk_skein +gauze_shade moth=2 note end", "shield=4 candle=1")]
    [InlineData("+glove hand=2 mildew", "life=82")]
    [InlineData("+snuffer candle=2 shred", "held=1 shield=3 action=31")]
    [InlineData("+trowel end", "grave=2 shield=1")]
    [InlineData("+paper_servant +roll_book wisp", "damage=8 candle=1")]
    [InlineData("+golden_shears bone=2 chip chip", "damage=15 bone=1")]
    [InlineData("+ledger dig end", "damage=10")]
    [InlineData("+duster chip shroud", "shield=7")]
    [InlineData("+stopped_watch note note note chip", "bone=2 damage=4")]
    [InlineData("+bone_button +candle_end +river_lamp end end", "bone=1 candle=1 held=2")]
    [InlineData("+river_lamp candle=2 opening", "held=1")]
    [InlineData("+wishbone bone=4 chip tired chip", "damage=29")]
    [InlineData("+silk_cocoon end", "moth=2")]
    [InlineData("+silk_cocoon note end", "moth=0")]
    [InlineData("+pinking_shears +specimen moth=2 gnawed", "life=80")]
    [InlineData("+mothball moth=2 note gnawed", "life=80")]
    [InlineData("+old_bread +hand_bell opening", "poison=2 held=2")]
    [InlineData("+mister funeral_2 end", "poison=1")]
    [InlineData("+moss_tile black_rain +money_pot gnawed", "life=79")]
    [InlineData("+green_ink mildew dig mildew", "poison=5")]
    [InlineData("+candlestick +wax_tears candle=2 shred end", "damage=3")]
    [InlineData("+stone_weight dig dig gnawed", "life=80")]
    [InlineData("+empty_glass +clapper funeral_2 end", "damage=7 action=31")]
    [InlineData("+paper_flower chip dig shroud shroud chip", "damage=12")]
    [InlineData("+handkerchief dying opening", "held=1")]
    [InlineData("+black_umbrella :wisp gnawed", "life=79")]
    public void His_rows_do_what_they_say(string plays, string results)
    {
        foreach (string play in plays.Split(' '))
        {
            Act(play);
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => result.Split('=')[0]).Select(name => $"{name}={Measure(name)}")));
    }

    [Fact]
    public void Every_monster_of_the_four_pages_has_a_soul_and_every_soul_a_monster()
    {
        var monsters = Tables.GetAllMonster().Where(row => row.Key is > 1000 and < 5000 or > 6100 and < 7000).Select(row => row.Value);
        var souls = Tables.GetAllCard()!.Values.Where(card => card.psionicPrice > 0).Select(card => card.id);

        Assert.Equal(souls.Order(), monsters.Select(monster => monster.psionicCardId).Distinct().Order());
    }

    public void Dispose()
    {
        battle.Dispose();
        game.Dispose();
    }

    private static NewCard Card(string name) =>
        Tables.GetAllCard()!.Values.First(card => card.id / 1000 == 45 && (card.name == "card_necromancer_" + name || card.name == "card_" + name || card.name == "soul_" + name));

    private static int Buff(string name) => Tables.GetAllBuff()!.Values.First(buff => buff.name == "buff_necromancer_" + name).id;

    private BattleData_Card Hold(string name) => Player.AddHandCard(BattleData_Card.CreateCard(Card(name).id, Player)!)!;

    private void Act(string play)
    {
        switch (play)
        {
            case "dying" or "failing":
                (play == "dying" ? Player : Enemy).heroData.hp = 1;
                break;
            case "again":
                battle.Play(Player.cardHands[0]);
                break;
            case "tired":
                Player.Action = 0;
                break;
            case "guarded":
                Enemy.AddBuff(BuffLogicManager.Shield, 10);
                break;
            case "opening":
                battle.Center.Timings.RaiseTiming(new TimingWhenRoleStartTurn(Player));
                break;
            case "end" or "gnawed":
                Enemy.AllHandToGrave();
                if (play == "gnawed")
                {
                    Enemy.AddHandCard(BattleData_Card.CreateCard(Gnaw, Enemy)!);
                }

                battle.EndTurn();
                break;
            case [':', .. var held]:
                Hold(held);
                break;
            case ['+', .. var rune]:
                Player.AddBuff(Buff(rune), 1, isFromRune: true);
                break;
            case ['!', .. var skill]:
                battle.Use(battle.Center.Skills.Slots.First(slot => slot.Config.name == "skill_necromancer_" + skill));
                break;
            case [.. var mark, '=', var layers]:
                Player.AddBuff(Buff(mark), layers - '0' - Player.getBuffLayer(Buff(mark)));
                break;
            default:
                if (Hold(play) is var card && battle.GetPlayableCards().Contains(card))
                {
                    battle.Play(card);
                }

                break;
        }
    }

    private int Measure(string name) => name switch
    {
        "damage" => EnemyLife - Enemy.heroData.hp,
        "poison" => Enemy.getBuffLayer(68),
        "life" => Player.heroData.hp,
        "action" => Player.Action,
        "shield" => Player.GetShieldLayer(),
        "psionic" => Player.heroData.psionicNum,
        "held" => Player.HandNum,
        "grave" => Player.GraveNum,
        _ => Player.getBuffLayer(Buff(name)),
    };
}
