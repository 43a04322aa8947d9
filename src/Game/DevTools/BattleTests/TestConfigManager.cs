namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>What automated test runs have set, and the two places at which every battle calls on them.</summary>
public sealed partial class TestConfigManager : Singleton<TestConfigManager>
{
    public const int TestMonster = 1101;

    /// <summary>The kill-enemy cheat.</summary>
    public bool IsOpenKillEnemy { get; set; }

    public TestDeckCard testDeckCard { get; private set; } = new();

    /// <summary>Whom the test fight is against.</summary>
    public int monsterId { get; set; }

    public Action? onLoad { get; set; }

    public Action? onLoadMap { get; set; }

    /// <summary>Sees the player's role before its deck is shuffled. The deck stays as the run has made it.</summary>
    public void ReplacePlayerDeckCard(BattleData_Role player)
    {
    }

    /// <summary>The battle trace's turn to print.</summary>
    public void TimUp(Timer t) => LogBattle.timUp(t);

    public void SaveTestCardsData() => TestRecords.Write(PrefKeyCenter.KeyDeckTest, testDeckCard);

    public void LoadTestCardsData()
    {
        testDeckCard = TestRecords.Read<TestDeckCard>(PrefKeyCenter.KeyDeckTest) ?? testDeckCard;
        LogBattle.LogTestData(testDeckCard.playerTestCardIDs.ListToString('_'));
    }

    public void ExcuteOnLoad() => onLoad?.Invoke();

    public void ExcuteOnLoadMap() => onLoadMap?.Invoke();

    public override void Destroy()
    {
        SaveTestCardsData();
        base.Destroy();
    }

    /// <summary>
    /// On a map the run's hero fights, anywhere else a new warrior. Neither fight belongs in the player's saves, so nothing is
    /// stored from here on.
    /// </summary>
    public void FightTestMonster(Action? onFinish)
    {
        Log("打测试怪" + monsterId);
        Preferences.Current.Save();
        Preferences.Detach();
        RunRoads.StopBattle();
        if (MapGenerator.Instance is null)
        {
            new SingleFight(Job_Type.Warrior, monsterId).Prepare();
        }

        BattleView_FightScene.Fight(new BattleFight(monsterId), () =>
        {
            Log("进入战斗");
            onFinish?.Invoke();
        });
    }

    private static void Log(string line) => LogBattle.LogAutoTest("QA", line);

    public sealed class TestDeckCard
    {
        public List<int> playerTestCardIDs { get; init; } = [];

        public bool isPlayerUseTestCard { get; set; }
    }
}
