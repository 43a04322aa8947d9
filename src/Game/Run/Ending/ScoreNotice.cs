namespace Dusmere.Game;

using Dusmere.Difficulty;

/// <summary>The score of a tale that is over, and what its last boss has to say.</summary>
public sealed class ScoreNotice(bool isFirstPass, bool isWin) : Notice
{
    public bool IsFirstPass { get; } = isFirstPass;

    public bool IsWin { get; } = isWin;

    public int BossId { get; } = DiffCultyManager.Instance.GetFinalBossId();

    /// <summary>Whether the hero stands before this boss, or has ever beaten him.</summary>
    public bool IsBossMet =>
        PlayerData.Instance.Floor.boss == BossId || AccountDataManager.Instance.unlockMonsterDictionary.ContainsKey(BossId);
}
