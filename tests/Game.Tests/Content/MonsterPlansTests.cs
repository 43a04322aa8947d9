namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>The rule that makes each creature what it is, played with the real cards.</summary>
public sealed class MonsterPlansTests
{
    private const int Life = 500;
    private const int Chop = 101;

    /// <summary>"chop" strikes for 6, "kill" for everything that is left, "end" gives the monster its turn.</summary>
    [Theory]
    [InlineData(1101, "end", "lost=5 911011=1")]
    [InlineData(1102, "chop chop", "poison=2")]
    [InlineData(1103, "end end", "lost=0")]
    [InlineData(1103, "end end end", "lost=9")]
    [InlineData(1108, "chop chop", "911081=1")]
    [InlineData(2101, "end", "cards=8 2001=0")]
    [InlineData(2101, "end end end", "cards=7 2001=2")]
    [InlineData(2104, "end end end end", "over=0")]
    [InlineData(2104, "end end end end end end", "over=1 won=1")]
    [InlineData(2105, "chop chop chop end", "lost=3 921051=0")]
    [InlineData(2901, "chop chop", "cards=9")]
    [InlineData(3101, "chop chop", "damage=6")]
    [InlineData(3103, "chop chop", "damage=6 lost=6")]
    [InlineData(3105, "chop chop", "lost=0")]
    [InlineData(3105, "chop chop chop", "lost=1")]
    [InlineData(3901, "end chop", "damage=0")]
    [InlineData(5901, "kill kill", "over=0")]
    [InlineData(5901, "kill kill kill", "over=1 won=1")]
    [InlineData(5902, "end end end end end end end end end end", "over=1 won=0")]
    [InlineData(6202, "end", "gold=35")]
    public void Monsters_keep_their_word(int monster, string plays, string results)
    {
        using var game = new TestGame();
        ConfigureManager.ShareTables();
        var errors = new List<string>();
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
        PlayerData.Instance.heroData = new HeroData { job = 1, hp = Life, maxhp = Life, action = 30, coin = 50, cardNum = 1, maxHandCard = 10, cards = { 105, 105, 105, 105, 105, 105, 105, 105 } };
        using var battle = new HeadlessBattle(new BattleFight(monster));
        battle.Start();
        var (player, enemy) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        enemy.heroData.maxDizziness = 0;
        foreach (string play in plays.Split(' '))
        {
            if (play == "end")
            {
                battle.EndTurn();
                continue;
            }

            if (play == "kill")
            {
                enemy.heroData.hp = 1;
            }

            var card = player.AddHandCard(BattleData_Card.CreateCard(Chop, player)!)!;
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (card.Result.IsCanPlay())
            {
                battle.Play(card);
            }
        }

        Assert.Equal(results, string.Join(' ', results.Split(' ').Select(result => $"{result.Split('=')[0]}={Measure(result.Split('=')[0])}")));
        Assert.Empty(errors);

        string Measure(string name) => (name switch
        {
            "lost" => Life - player.heroData.hp,
            "damage" => enemy.heroData.maxhp - enemy.heroData.hp,
            "poison" => player.getBuffLayer(BuffLogicManager.Poison),
            "cards" => player.AllCardNum,
            "gold" => player.heroData.coin,
            "over" => battle.IsOver ? 1 : 0,
            "won" => battle.IsWon ? 1 : 0,
            _ => enemy.getBuffLayer(int.Parse(name, CultureInfo.InvariantCulture)),
        }).ToString(CultureInfo.InvariantCulture);
    }
}
