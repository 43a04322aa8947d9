namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards: his two spirits, critical hits and the riposte.</summary>
public sealed class SamuraiCardsTests : IDisposable
{
    private const int EnemyLife = 1000;
    private const int Gnaw = 90001;

    private readonly TestGame game = new();
    private readonly HeadlessBattle battle;

    public SamuraiCardsTests()
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        PlayerData.Instance.heroData = new HeroData { job = 3, hp = 80, maxhp = 100, action = 30, cardNum = 1, maxHandCard = 10, criticalDamage = 1.5f, cards = { 15001, 15001, 15003, 15003 } };
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
    }

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>Cards by name, "+name" for a rune, "end" or "gnawed" for the end of a turn without or with an attack.</summary>
    [Theory]
    [InlineData("hand_on_hilt swift_cut swift_cut", "damage=15 keen=0")]
    [InlineData("hand_on_hilt hand_on_hilt hand_on_hilt", "keen=2")]
    [InlineData("leave_blank leave_blank", "keen=2")]
    [InlineData("leave_blank one_stroke", "damage=32 shield=7 keen=0")]
    [InlineData("hand_on_hilt three_geese", "damage=9 keen=1")]
    [InlineData("sit_still end swift_cut", "damage=12")]
    [InlineData("ink_spring end end end", "keen=2")]
    [InlineData("demon_mask three_geese end", "damage=15 life=79")]
    [InlineData("wounded demon_mask three_geese end", "damage=18 life=30")]
    [InlineData("drink_ink drink_ink", "demon=2 life=72")]
    [InlineData("drink_ink let_it_out", "damage=24 demon=0")]
    [InlineData("red_plum", "damage=8 action=29")]
    [InlineData("lucky red_plum", "damage=12 action=30")]
    [InlineData("lucky swift_cut unlucky red_plum", "action=28")]
    [InlineData("heron gnawed gnawed", "damage=8")]
    [InlineData("still_lake gnawed gnawed", "damage=12")]
    [InlineData("wait_for_moon end", "action=31")]
    [InlineData("wait_for_moon end end", "action=30")]
    [InlineData("drink_ink night_parade end", "action=31")]
    [InlineData("snow_cape flake flake", "shield=4")]
    [InlineData("+cord leave_blank swift_cut end", "action=31 keen=0")]
    [InlineData("+guard swift_cut", "shield=0")]
    [InlineData("+die lucky three_geese", "shield=3")]
    [InlineData("+whisk flake flake flake flake flake", "keen=1")]
    [InlineData("+brush flake end", "keen=1")]
    [InlineData("+brush flake flake flake end", "keen=0")]
    [InlineData("+kettle end end", "action=32")]
    [InlineData("+raked_sand gnawed", "keen=1")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        foreach (string play in plays.Split(' '))
        {
            Act(play);
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => result.Split('=')[0]).Select(name => $"{name}={Measure(name)}")));
    }

    public void Dispose()
    {
        battle.Dispose();
        game.Dispose();
    }

    private void Act(string play)
    {
        switch (play)
        {
            case "wounded":
                Player.heroData.hp = 30;
                break;
            case "lucky" or "unlucky":
                Player.heroData.StandardCritalRate = Player.heroData.CurrentCritalRate = play == "lucky" ? 1 : 0;
                break;
            case "end" or "gnawed":
                Enemy.AllHandToGrave();
                if (play == "gnawed")
                {
                    Enemy.AddHandCard(BattleData_Card.CreateCard(Gnaw, Enemy)!);
                }

                battle.EndTurn();
                break;
            case ['+', .. var rune]:
                Player.AddBuff(ConfigureManager.Instance.GetAllBuff()!.Values.First(buff => buff.name == "buff_samurai_" + rune).id, 1, isFromRune: true);
                break;
            default:
                var row = ConfigureManager.Instance.GetAllCard()!.Values.First(card => card.name == (play == "swift_cut" ? "card_" : "card_samurai_") + play);
                battle.Play(Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!);
                break;
        }
    }

    private int Measure(string name) => name switch
    {
        "damage" => EnemyLife - Enemy.heroData.hp,
        "life" => Player.heroData.hp,
        "action" => Player.Action,
        "shield" => Player.GetShieldLayer(),
        "keen" => Player.getBuffLayer(11101),
        "demon" => Player.getBuffLayer(11102),
        _ => throw new ArgumentException(name),
    };
}
