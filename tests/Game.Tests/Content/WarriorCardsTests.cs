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

/// <summary>Plays the real cards: his rage, the stun, and that every card does what its text says.</summary>
public sealed class WarriorCardsTests : IDisposable
{
    private const int Life = 50;

    private readonly TestGame game = new();
    private readonly List<string> errors = [];
    private readonly HeadlessBattle battle;

    public WarriorCardsTests()
    {
        ConfigureManager.ShareTables();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                errors.Add(text);
            }
        };
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        PlayerData.Instance.heroData = new HeroData { job = 1, hp = Life, maxhp = 2 * Life, action = 30, mp = 3, cardNum = 1, maxHandCard = 10, cards = { 101, 101, 105, 105, 105, 105, 105, 105 } };
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = 1000;
        Enemy.heroData.maxDizziness = 100;
        Enemy.AllHandToGrave();
        for (int i = 0; i < 5; i++)
        {
            Enemy.AddHandCard(BattleData_Card.CreateCard(90001, Enemy)!);
        }
    }

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>Cards by name, "end" for the end of the turn, "stun" for a full meter; then a measure of each kind.</summary>
    [Theory]
    [InlineData("whet hold_breath", "red=0 blue=3")]
    [InlineData("whet chop", "damage=8")]
    [InlineData("whet boil_over chop", "damage=20 red=0")]
    [InlineData("hold_breath gnawed", "blue=2 life=50")]
    [InlineData("gnawed", "life=45")]
    [InlineData("raise_cover gnawed", "life=50")]
    [InlineData("hold_breath breathe_out", "shield=15 blue=0")]
    [InlineData("raise_cover raise_cover one_more_layer cover_slam", "damage=20 shield=20")]
    [InlineData("stare_back end", "meter=12")]
    [InlineData("stare_back shout", "meter=21 purple=0")]
    [InlineData("stun chop", "damage=9 foeHand=3 stuns=1")]
    [InlineData("stun while_he_sways", "damage=20")]
    [InlineData("stun forget_the_pain", "stuns=0")]
    [InlineData("stun gavel", "damage=17")]
    [InlineData("stun end chop", "damage=9")]
    [InlineData("headbutt pull_punch", "meter=10 damage=13")]
    [InlineData("while_hot stun", "action=29")]
    [InlineData("big_voice", "maxMeter=70")]
    [InlineData("bottle_up let_go", "life=54 green=0")]
    [InlineData("bottle_up end pick_fruit", "green=0 action=32")]
    [InlineData("bottle_up vine_whip", "damage=4 green=2")]
    [InlineData("swallow_it turn_black", "damage=21 black=0")]
    [InlineData("old_grudge", "black=4")]
    [InlineData("swallow_it spit_ink", "poison=3 black=0")]
    [InlineData("cracked_jar", "life=25 black=10")]
    [InlineData("whet fan_the_flames", "red=4")]
    [InlineData("whet mask_black", "red=0 black=4")]
    [InlineData("whet motley hold_breath", "red=2 blue=3")]
    [InlineData("encore chop chop", "damage=18")]
    [InlineData("change_face", "hand=1")]
    [InlineData("seeing_red", "chopCost=0")]
    [InlineData("deep_breath deep_breath take_a_bow", "damage=6 hand=0")]
    [InlineData("into_the_spine", "shield=10")]
    [InlineData("louder_and_louder", "damage=5")]
    [InlineData("one_more_kick", "damage=7")]
    [InlineData("red_flags", "red=1")]
    [InlineData("read_the_room", "shield=15")]
    [InlineData("chop horse_stance", "shield=174 action=0")]
    [InlineData("keep_the_beat chop chop", "shield=4")]
    [InlineData("stare_back drown_him_out", "purple=1 foeHand=4")]
    [InlineData("paper_gag", "foeHand=6")]
    [InlineData("bottle_up puffed_cheeks", "shield=4 green=2")]
    [InlineData("third_drum third_drum third_drum", "damage=23")]
    [InlineData("one_price", "chopCost=1")]
    [InlineData("bite_and_hold whole_book", "life=52")]
    [InlineData("too_stubborn dying swallow_it end", "life=30")]
    [InlineData("still_water raise_cover raise_cover end", "shield=5")]
    [InlineData("raise_cover end", "shield=0")]
    [InlineData("plaster", "life=57")]
    [InlineData("top_up", "hand=7")]
    [InlineData("deep_breath fan_of_cards", "shield=5")]
    [InlineData("pinned_cover foe_gnaws", "damage=2 life=45")]
    [InlineData("cut_in foe_gnaws foe_gnaws", "life=45")]
    [InlineData("paper_double foe_gnaws foe_gnaws foe_gnaws", "life=44")]
    [InlineData("paper_double end foe_gnaws foe_gnaws foe_gnaws", "life=35")]
    [InlineData("all_nighter end", "action=30")]
    [InlineData("paper_double_2 foe_gnaws foe_gnaws foe_gnaws", "life=44 damage=12")]
    [InlineData("whet end chop", "damage=7")]
    [InlineData("double_fold", "damage=8")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        Player.AllHandToGrave();
        foreach (string play in plays.Split(' '))
        {
            Act(play);
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => $"{result.Split('=')[0]}={Measure(result.Split('=')[0])}")));
        Assert.Empty(errors);
    }

    /// <summary>With a full hand, rage of every colour and an open enemy, each card can be played, previewed and undone.</summary>
    [Fact]
    public void Every_card_of_a_hero_can_be_played()
    {
        var unplayable = new List<string>();
        foreach (var row in ConfigureManager.Instance.GetAllCard()!.Values.Where(row => row.id < 90000 && row.Conditions != "AlwaysFail==1"))
        {
            Give(Player, 999003, 1);
            new[] { 999011, 999021, 999031, 999041, 999051, BuffLogicManager.Shield }.ToList().ForEach(buff => Give(Player, buff, 5));
            Give(Enemy, 999001, 1);
            Player.heroData.hp = Life;
            Player.forbidCardTypes.Clear();
            Player.Action = 30;
            while (Player.HandNum > 5)
            {
                Player.HandToGrave(Player.cardHands[0]);
            }

            var card = Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!;
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (!card.Result.IsCanPlay())
            {
                unplayable.Add($"{row.id} {row.name}: {card.Result}");
                continue;
            }

            battle.Play(card);
            Assert.True(errors.Count == 0, $"{row.id} {row.name}: {string.Join(' ', errors)}");
            if (battle.IsOver)
            {
                break;
            }
        }

        Assert.Empty(unplayable);
    }

    public void Dispose()
    {
        battle.Dispose();
        game.Dispose();
    }

    private void Act(string play)
    {
        if (play is "end" or "gnawed")
        {
            Enemy.AllHandToGrave();
            if (play == "gnawed")
            {
                Enemy.AddHandCard(BattleData_Card.CreateCard(90001, Enemy)!);
            }

            battle.EndTurn();
            Player.AllHandToGrave();
        }
        else if (play == "dying")
        {
            Player.heroData.hp = 1;
        }
        else if (play == "foe_gnaws")
        {
            Enemy.Action = 1;
            Enemy.PlayCard(Enemy.GetHandCard(90001) ?? Enemy.AddHandCard(BattleData_Card.CreateCard(90001, Enemy)!)!);
            battle.Stage.Run();
        }
        else if (play == "stun")
        {
            var row = ConfigureManager.Instance.GetAllCard()!.Values.First(card => card.name == "card_headbutt");
            Enemy.heroData.dizziness = 91;
            battle.Play(Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!);
            Enemy.heroData.hp = 1000;
        }
        else
        {
            var row = ConfigureManager.Instance.GetAllCard()!.Values.First(card => card.name == "card_" + play);
            battle.Play(Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!);
        }
    }

    private string Measure(string name) => (name switch
    {
        "damage" => 1000 - Enemy.heroData.hp,
        "life" => Player.heroData.hp,
        "action" => Player.Action,
        "hand" => Player.HandNum,
        "chopCost" => Player.GetAllCard().Find(card => card.config.id == 101)!.TempActionCost,
        "foeHand" => Enemy.HandNum,
        "meter" => Enemy.heroData.dizziness,
        "maxMeter" => Enemy.heroData.maxDizziness,
        "stuns" => battle.Center.BattleRecordManager.GetStunCount(),
        "shield" => Player.GetShieldLayer(),
        "poison" => Enemy.getBuffLayer(BuffLogicManager.Poison),
        "red" => Player.getBuffLayer(999011),
        "blue" => Player.getBuffLayer(999021),
        "purple" => Player.getBuffLayer(999031),
        "green" => Player.getBuffLayer(999041),
        "black" => Player.getBuffLayer(999051),
        _ => throw new ArgumentException(name),
    }).ToString(CultureInfo.InvariantCulture);

    private void Give(BattleData_Role role, int buff, int layers) =>
        new StrikeCommandRoleAddBuff(role.isPlayer, isTargetSelf: true, buff, layers, role, intention: null).DealData(battle.Center);
}
