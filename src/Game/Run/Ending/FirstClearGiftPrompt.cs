namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.QellData;

/// <summary>The gift for a job's first pass of a difficulty. It is granted when it is opened, and can't be left unopened.</summary>
public sealed class FirstClearGiftPrompt(JobData job, int level) : Prompt
{
    public int DiffLv { get; } = level;

    /// <summary>What it holds; none when the tables name nothing.</summary>
    public ProtoConfig.Item? Gift { get; } =
        JobDataExtern.GetDiffRewardId(job, level) is not 0 and var item ? ConfigureManager.Instance.GetItem(item) : null;

    public bool IsWrapped => Gift is not null && !job.GetRewardDifficulty.Contains(DiffLv);

    public override IEnumerable<Answer> Answers => [IsWrapped ? new(nameof(Unwrap), Unwrap) : new(nameof(Confirm), Confirm)];

    public void Unwrap()
    {
        if (IsOpen && IsWrapped)
        {
            DiffCultyManager.Instance.GetDiffReward(job, DiffLv);
            NotifyChanged();
        }
    }

    public void Confirm()
    {
        if (!IsWrapped)
        {
            Finish();
        }
    }
}
