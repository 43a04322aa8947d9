namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Counts a run's kills, and at its end turns the run into star dust, one part a kind of score.</summary>
public sealed partial class ScoreManager : Singleton<ScoreManager>
{
    public ScoreData? scoreData => PlayerData.Instance.JobData?._score;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public void Init() => DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnKillMonstger, OnKillMonster);

    /// <summary>Star dust for one of a kind, raised by the difficulty where its row says so.</summary>
    public float DiffPowerScore(ScoreType scoreType)
    {
        if (Tables.GetScoreConfig(scoreType) is not { } row)
        {
            return 0;
        }

        int level = DataCenter.Instance.IsFlipMode()
            ? Tables.defaultConfig.FlipModeScoreCoeDiff - 1
            : PlayerData.Instance.heroData?.difficulty ?? 0;
        float addition = row.isRewardAddition == 1 ? Tables.GetGameDifficulty(level)?.RewardAddition ?? 0 : 0;
        return (addition + 1) * row.starCoin;
    }

    private void OnKillMonster(DataChangeType eventType, object[] paras)
    {
        if (scoreData is not { } score || Tables.GetMonster((int)paras[0]) is not { } monster)
        {
            return;
        }

        switch (monster.type)
        {
            case 0:
                score.score += (int)DiffPowerScore(ScoreType.KillCreep);
                score.monsterNum++;
                break;
            case 1:
                score.score += (int)DiffPowerScore(ScoreType.KillBoss);
                score.bossNum++;
                break;
            case 2:
                score.score += (int)DiffPowerScore(ScoreType.KillFinalLord);
                score.killHideEndBossNum++;
                break;
        }
    }
}
