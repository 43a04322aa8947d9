namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: his four virtues, their limits, and the prayers.</summary>
public sealed class PaladinCardsTests : IDisposable
{
    private const int EnemyLife = 1000;
    private const int Gnaw = 90001;

    private readonly TestGame game = new();
    private readonly HeadlessBattle battle;

    public PaladinCardsTests()
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        PlayerData.Instance.heroData = new HeroData { job = 5, hp = 80, maxhp = 100, action = 30, mp = 3, coin = 10, cardNum = 1, maxHandCard = 10, cards = { 30001, 30001, 30003, 30003 } };
        PlayerData.Instance.heroData.skills.AddRange(Enumerable.Range(30502, 3).Select(id => new SkillData { id = id }));
        battle = new HeadlessBattle(new BattleFight(1101));
        battle.Start();
        Enemy.heroData.hp = Enemy.heroData.maxhp = Enemy.heroData.maxDizziness = EnemyLife;
    }

    private BattleData_Role Player => battle.Center.BattleDataPlayer;

    private BattleData_Role Enemy => battle.Center.BattleDataMonster;

    /// <summary>Cards by name, "+name" for a rune's buff, "!name" for a skill, "end" or "gnawed" for the end of a turn without or with an attack.</summary>
    [Theory]
    [InlineData("page_hammer page_hammer page_hammer page_hammer page_hammer", "damage=34 courage=3")]
    [InlineData("visor_up", "bans=1")]
    [InlineData("visor_up end", "bans=0")]
    [InlineData("horn gilt_shield", "courage=2 guard=1")]
    [InlineData("banner gilt_shield", "courage=2")]
    [InlineData("lion_heart horn", "courage=5")]
    [InlineData("horn all_in", "damage=24 courage=0")]
    [InlineData("horn relief", "courage=0 guard=3")]
    [InlineData("seal_guard seal_guard gnawed", "life=80 guard=3 revenge=0")]
    [InlineData("seal_guard gnawed", "life=79 guard=1 revenge=1")]
    [InlineData("unmoved gnawed", "life=77 guard=1 revenge=1")]
    [InlineData("seal_guard mirror_shield end", "damage=6")]
    [InlineData("plant_shield throw_shield_2 end", "damage=14 shield=7")]
    [InlineData("gnawed gnawed return_gift", "damage=13 revenge=0")]
    [InlineData("gnawed gnawed gnawed gnawed", "revenge=3")]
    [InlineData("thorn_crown", "life=78 revenge=3 guard=0")]
    [InlineData("horn seal_revenge armoured return_gift", "damage=6")]
    [InlineData("never_forget return_gift return_gift", "damage=22 revenge=1")]
    [InlineData("seal_revenge sealed_letter end end", "damage=23")]
    [InlineData("scars gnawed", "courage=1")]
    [InlineData("candle end", "damage=0 wisdom=0")]
    [InlineData("candle end end end", "damage=10 wisdom=1")]
    [InlineData("candle end candle end end", "damage=22 wisdom=2")]
    [InlineData("horn candle handbell_2", "damage=10")]
    [InlineData("rosary end end end", "damage=18 wisdom=3")]
    [InlineData("seal_wisdom window end end", "damage=12 shield=10 wisdom=3")]
    [InlineData("falling_star matins great_bell", "damage=49 action=28")]
    [InlineData("candle long_lamp amen end end end", "damage=58")]
    [InlineData("matins_2 end", "action=32")]
    [InlineData("matins_2 end end", "action=30")]
    [InlineData("choir spring end end", "life=84 shield=10 damage=6")]
    [InlineData("judgement end", "damage=22")]
    [InlineData("four_seals great_seal end end", "damage=14")]
    [InlineData("accolade accolade", "courage=5 guard=5 revenge=5 wisdom=5")]
    [InlineData("alms alms", "gold=2 wisdom=2")]
    [InlineData("+trumpet seal_courage seal_courage", "damage=3 courage=3")]
    [InlineData("+spike plant_shield gnawed end", "damage=0")]
    [InlineData("+spike gnawed", "damage=3")]
    [InlineData("+envelope candle_2 seal_revenge return_gift", "damage=23")]
    [InlineData("+slipcase bastion end", "shield=8")]
    [InlineData("+snuffer candle_2 seal_guard seal_guard", "damage=10")]
    [InlineData("+belfry end", "damage=4")]
    [InlineData("+cushion end end horn", "courage=4")]
    [InlineData("candle_2 !peal", "damage=12 wisdom=2")]
    [InlineData("!hands !hands", "life=80 guard=2")]
    [InlineData("!glare gnawed", "life=77 revenge=3")]
    [InlineData("+vow_revenge gnawed", "damage=2")]
    public void Cards_runes_and_skills_do_what_they_say(string plays, string results)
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

    private static int BuffId(string name) => ConfigureManager.Instance.GetAllBuff()!.Values.First(buff => buff.name == "buff_paladin_" + name).id;

    private void Act(string play)
    {
        switch (play)
        {
            case "armoured":
                Enemy.AddBuff(BuffLogicManager.Shield, 10);
                break;
            case "end" or "gnawed":
                Enemy.AllHandToGrave();
                if (play == "gnawed")
                {
                    Enemy.AddHandCard(BattleData_Card.CreateCard(Gnaw, Enemy)!);
                }

                battle.EndTurn();
                break;
            case ['!', .. var skill]:
                battle.Use(battle.Center.Skills.Slots.First(slot => slot.Config.name == "skill_paladin_" + skill));
                break;
            case ['+', .. var rune]:
                Player.AddBuff(BuffId(rune), 1, isFromRune: true);
                break;
            default:
                var row = ConfigureManager.Instance.GetAllCard()!.Values.First(card => card.name == "card_paladin_" + play || card.name == "card_" + play && card.id / 1000 == 30);
                battle.Play(Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!);
                break;
        }
    }

    private int Measure(string name) => name switch
    {
        "damage" => EnemyLife - Enemy.heroData.hp,
        "life" => Player.heroData.hp,
        "bans" => Player.forbidCardTypes.Count,
        "gold" => Player.heroData.coin,
        "action" => Player.Action,
        "shield" => Player.GetShieldLayer(),
        _ => Player.getBuffLayer(BuffId(name)),
    };
}
