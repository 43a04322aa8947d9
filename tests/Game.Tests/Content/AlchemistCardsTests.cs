namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: the ring, its blast, and what spills.</summary>
public sealed class AlchemistCardsTests : IDisposable
{
    private const int EnemyLife = 1000;
    private const int FirstReagent = 233781;

    // Red, blue, purple, green, grey (ash), gold (yellow).
    private const string Letters = "RBPGAY";

    private readonly TestGame game = new();
    private readonly HeadlessBattle battle;

    public AlchemistCardsTests()
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        PlayerData.Instance.heroData = new HeroData { job = 10, hp = 80, maxhp = 100, action = 30, cardNum = 1, maxHandCard = 10, cards = { 50001, 50001, 50003, 50003 } };
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
    }

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>
    /// Cards by name, capitals for reagents, "+name" for a rune, "!name" for a skill, "dawn" and "dusk" for just the moment
    /// at which a turn starts or ends. A cracker does nothing but set the ring off.
    /// </summary>
    [Theory]
    [InlineData("RBG", "ring=RBG charge=12")]
    [InlineData("RBGA cracker", "damage=15 shield=3 poison=1 potency=1 ring= charge=1")]
    [InlineData("Y cracker", "damage=3 action=31")]
    [InlineData("PPPP cracker B cracker", "damage=27 luck=0")]
    [InlineData("AA cracker cracker B cracker", "damage=11")]
    [InlineData("cork cracker", "damage=0 pressure=5")]
    [InlineData("cork PPPP cracker", "damage=34 pressure=0")]
    [InlineData("guarded RR cracker", "damage=7")]
    [InlineData("RBGAP", "ring=BGAP charge=12")]
    [InlineData("RRBB rainbow", "filled=4 red=0 blue=1")]
    [InlineData("bigger_2 bigger_2 RRRRR", "slots=6 ring=PRRRRR")]
    [InlineData("RBGA thimble thimble", "slots=3 ring=BGA potency=6")]
    [InlineData("RRR light", "damage=18")]
    [InlineData("RRRR light_2", "damage=30 ring=R")]
    [InlineData("BR seed_2", "ring=BRBR")]
    [InlineData("BGA redden", "ring=RRRR charge=24")]
    [InlineData("R cauldron", "ring=RPPPP")]
    [InlineData("RB skim", "ring=B shield=8")]
    [InlineData("thimble B double", "damage=15 fired=2")]
    [InlineData("RB reflux cracker cracker cracker", "damage=18 shield=6")]
    [InlineData("fuse RRR drop_blue", "damage=25 ring=")]
    [InlineData("tray RRRR shake", "damage=18 ring=RRGA")]
    [InlineData("still RR cracker RRRR cracker", "damage=60")]
    [InlineData("prism RBG cracker RB cracker", "action=31")]
    [InlineData("RBG fireworks", "damage=24")]
    [InlineData("RBG midas cracker", "action=33")]
    [InlineData("boiler end R cracker end", "damage=17 pressure=0")]
    [InlineData("drip BR end", "ring=BRB")]
    [InlineData("R cork stand_back", "shield=18")]
    [InlineData("skyrocket end", "action=31")]
    [InlineData("R cracker end echo", "damage=13")]
    [InlineData("R !spark", "damage=9")]
    [InlineData("R !top_up", "ring=RBBB")]
    [InlineData("RR !pockets", "filled=4 red=2")]
    [InlineData("!hoop", "slots=5 pressure=8")]
    [InlineData("+striker BB cracker BBB cracker", "damage=21")]
    [InlineData("+wick B cracker B cracker B cracker", "action=31")]
    [InlineData("+snuffer R cracker", "ring=A")]
    [InlineData("+valve +whistle bellows RRRR cracker", "action=30 limp=3")]
    [InlineData("+tweezers +sieve +lens RRR cracker", "damage=24 shield=7 potency=3")]
    [InlineData("+alum +label GG end", "ring=GGG action=31")]
    [InlineData("+kaleidoscope RBGA cracker", "ring=Y")]
    [InlineData("+saucer +sponge +blotter +rag RRRR shake", "shield=8 pressure=10 poison=2 potency=4")]
    [InlineData("+water_clock RBBB end", "ring=BBBY")]
    [InlineData("+flint +smoked_glass PPPP cracker", "ring=PP shield=9")]
    [InlineData("+flint R cracker", "ring=")]
    [InlineData("+blue_ink +old_coin +charcoal BGAA cracker", "damage=18 shield=5 limp=2")]
    [InlineData("+serpent RRRR cracker", "filled=2")]
    [InlineData("+timer end end end", "pressure=14")]
    [InlineData("rinse rinse", "ring=R shield=4")]
    [InlineData("+spoon +gold_nib +carboy +notebook +amethyst dawn end", "ring=RY slots=6 potency=3 luck=0.2")]
    [InlineData("+matchbox +palette dawn", "hand=2 filled=2")]
    [InlineData("+magnesium dawn PPPP cracker", "damage=33")]
    [InlineData("+stock_red +stock_pressure +stock_potency +stock_drop dawn", "ring=R pressure=6 potency=2 hand=1")]
    [InlineData("+stopper +nugget +canary end", "pressure=5 gold=1")]
    [InlineData("+ashtray +wire +marble R cracker RBBB dusk", "shield=15")]
    [InlineData("+crayons +seal_paste +pinwheel RRBG cracker", "burning=6 hand=1")]
    [InlineData("+violet smoke", "pressure=3")]
    [InlineData("+bell_jar end end B cracker", "ring=B")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        foreach (string play in plays.Split(' '))
        {
            Act(play);
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => result.Split('=')[0]).Select(name => $"{name}={Measure(name)}")));
    }

    [Fact]
    public void Looking_at_a_card_that_would_overflow_the_ring_spills_nothing()
    {
        Act("+saucer");
        Act("RRRR");
        var card = Player.AddHandCard(BattleData_Card.CreateCard(50003, Player)!)!;

        battle.Center.Logic.Simulate(card, isFilterSpecialWhenSimulator: true);

        // Its own shield and the saucer's, once.
        Assert.Equal((9, "RRRR"), (card.RealShieldPoint, Measure("ring")));
    }

    public void Dispose()
    {
        battle.Dispose();
        game.Dispose();
    }

    private static int Buff(string name) => ConfigureManager.Instance.GetAllBuff()!.Values.First(buff => buff.name == "buff_alchemist_" + name || buff.name == "buff_" + name).id;

    private void Act(string play)
    {
        switch (play)
        {
            case "guarded":
                Enemy.AddBuff(BuffLogicManager.Shield, 5);
                break;
            case "dawn" or "dusk":
                battle.Center.Timings.RaiseTiming(play == "dawn" ? new TimingWhenRoleStartTurn(Player) : new TimingWhenRoleEndTurn(Player));
                break;
            case "end":
                Enemy.AllHandToGrave();
                battle.EndTurn();
                break;
            case ['+', .. var rune]:
                Player.AddBuff(Buff(rune), 1, isFromRune: true);
                break;
            case ['!', .. var skill]:
                var learnt = Enumerable.Range(31001, 4).Select(id => ConfigureManager.Instance.GetSkill(id)!).First(known => known.name == "skill_alchemist_" + skill);
                Array.ForEach(learnt.SkillEffect!.Split('|'), step => Run(battle.Center.Tables.Intention(step)!));
                break;
            case [>= 'A' and <= 'Z', ..]:
                foreach (char reagent in play)
                {
                    Run(new IntentionDefinition(SyntheticIntention.CreateAddBuff("pour", FirstReagent + Letters.IndexOf(reagent), 1)));
                }

                break;
            default:
                var row = ConfigureManager.Instance.GetAllCard()!.Values.First(card => card.name == "card_alchemist_" + play);
                battle.Play(Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!);
                break;
        }
    }

    private void Run(IntentionDefinition step) => battle.Center.Logic.Execute(BattleData_Intention.CreateIntention(step, null, Player), Player);

    private object Measure(string name) => name switch
    {
        "ring" => string.Concat(battle.Center.BattleRecordManager.mageSpecialBuffList.Select(reagent => Letters[reagent - FirstReagent])),
        "damage" => EnemyLife - Enemy.heroData.hp,
        "action" => Player.Action,
        "luck" => Player.heroData.StandardIndependentCritalRate,
        "hand" => Player.HandNum,
        "poison" or "limp" or "burning" => Enemy.getBuffLayer(Buff(name)),
        _ => Player.getBuffLayer(Buff(name)),
    };
}
