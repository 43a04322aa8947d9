namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.QellData;

/// <summary>Rates a run from SS to C by kills, quick and cheap wins, and what the hero wears. The score pays nothing.</summary>
public sealed class NewScoreManager : Singleton<NewScoreManager>
{
    private const int CoeKillMonster = 4;
    private const int CoeKillEliteMonster = 8;
    private const int CoeKillBoss = 16;
    private const int CoeKillBrokenBoss = 32;
    private const int CoeLimitTurnNum = 1;
    private const int CoeLimitHpDecrease = 1;
    private const int CoeEquip = 4;
    private const int CoeRune = 2;
    private const int LimitLvSS = 200;
    private const int LimitLvS = 182;
    private const int LimitLvA = 164;
    private const int LimitLvB = 140;

    /// <summary>A win by this turn counts as quick.</summary>
    public int LimitTurnNum { get; } = 3;

    /// <summary>A win that cost no more hit points counts as cheap.</summary>
    public int LimitDecreaseHp { get; } = 10;

    private static NewScoreData Counters => Hero.scoreData ??= new NewScoreData();

    private static HeroData Hero => PlayerData.Instance.heroData ?? throw new InvalidOperationException("No run is being played.");

    public void Init()
    {
        Count(DataChangeType.OnScoreKillMonster, "击杀普通怪物,当前击杀数 ", score => ++score.KillMonsterNum);
        Count(DataChangeType.OnScoreKillEliteMonster, "击杀精英怪物,当前击杀数 ", score => ++score.killEliteMonster);
        Count(DataChangeType.OnScoreKillBoss, "击杀boss,当前击杀数 ", score => ++score.KillBossNum);
        Count(DataChangeType.OnScoreKillBrokenBoss, "击杀碎心Boss,当前击杀数 ", score => ++score.KillBrokenBossNum);
        Count(DataChangeType.OnScoreLimitTurnNumWin, "限定回合数内完成击杀,当前次数 ", score => ++score.LimitTurnNumWin);
        Count(DataChangeType.OnScoreLimitHpDecreaseWin, "限定损血内完成击杀,当前次数 ", score => ++score.LimitHpDecreaseWin);
    }

    public int GetScoreByType(NewScoreType type) => GetDiffCoe() * type switch
    {
        NewScoreType.KillMonster => CoeKillMonster * Counters.KillMonsterNum,
        NewScoreType.KillEliteMonster => CoeKillEliteMonster * Counters.killEliteMonster,
        NewScoreType.KillBoss => CoeKillBoss * Counters.KillBossNum,
        NewScoreType.KillBrokenBoss => CoeKillBrokenBoss * Counters.KillBrokenBossNum,
        NewScoreType.LimitTurnNumWin => CoeLimitTurnNum * Counters.LimitTurnNumWin,
        NewScoreType.LimitHpDecreaseWin => CoeLimitHpDecrease * Counters.LimitHpDecreaseWin,
        NewScoreType.EquipNum => CoeEquip * HeroExtern.GetAllEquip(Hero).Count,
        NewScoreType.RuneNum => CoeRune * HeroExtern.GetGetRuneNum(Hero),
        _ => 0,
    };

    public int GetTotalScore() => Enum.GetValues<NewScoreType>().Sum(GetScoreByType);

    /// <summary>The rank, by the score without the difficulty's factor.</summary>
    public ScoreLevelType GetLvType() => (GetTotalScore() / GetDiffCoe()) switch
    {
        >= LimitLvSS => ScoreLevelType.SS,
        >= LimitLvS => ScoreLevelType.S,
        >= LimitLvA => ScoreLevelType.A,
        >= LimitLvB => ScoreLevelType.B,
        _ => ScoreLevelType.C,
    };

    /// <summary>The colour that the rank is written in, by the whole score.</summary>
    public string GetLvTypeColor() => GetTotalScore() < LimitLvS ? "#9C68FF" : "#99FFFA";

    /// <summary>What the hero's difficulty makes of every point.</summary>
    private static int GetDiffCoe() => Hero.difficulty switch
    {
        0 => 15,
        1 => 25,
        2 => 35,
        3 => 50,
        _ => 1,
    };

    private static void Count(DataChangeType notice, string text, Func<NewScoreData, int> add) =>
        DataChangeBroadcast.Instance.Subscribe(notice, (_, _) =>
        {
            int value = add(Counters);
            Debug.LogFormat("ScoreChange : {0}{1}", text, value);
        });
}
