namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.TalentEffect;

/// <summary>Knows the talents of each job, and lets a talent do its work when it is learnt.</summary>
public sealed partial class TalentManager : Singleton<TalentManager>
{
    private readonly Dictionary<string, ITalentEffect> allEffects = [];

    public TalentManager() => RuleTable.Fill(allEffects);

    /// <summary>Writes the talent's effects into the job's record, entry after entry; the caller saves.</summary>
    public void TriggerEffect(int id, JobData job, Action? afterTrigger)
    {
        if (ConfigureManager.Instance.GetTalentConfig(id) is { } row)
        {
            var entries = EffectEntries.Read(row.effect, allEffects, "Can not found the Talent Effect :[{0}]");
            Flow.ForEach(entries, (entry, next) => entry.Effect.DoEffect(entry.Text, job, row, next), afterTrigger);
        }
    }

    /// <summary>The job's talents in the order of the table.</summary>
    public List<TalentInfo> AllTalentInfo(JobData job) => Placed(ConfigureManager.Instance.GetAllTalentConfig().Values, job);

    private static List<TalentInfo> Placed(IEnumerable<TalentConfig> rows, JobData job)
    {
        var placed = new List<TalentInfo>();
        foreach (var row in rows.Where(row => row.jobtype == job.jobType))
        {
            if (row.path.ToIntList('-') is [var path, var index])
            {
                placed.Add(new TalentInfo(row.ID, path, index, row));
            }
            else
            {
                Debug.LogError($"id为{row.ID}的天赋path信息填写错误：{row.path}");
            }
        }

        return placed;
    }
}
