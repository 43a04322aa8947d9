namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How an amount becomes progress, and progress completion or failure: four columns of the row decide.</summary>
public sealed partial class AchievementManager
{
    private const int Any = -1;
    private const int Replace = 1;
    private const int Add = 2;

    private enum Outcome
    {
        Open,
        Complete,
        Fail,
    }

    /// <summary>Takes an amount into account for all achievements in progress of a kind whose condition fits.</summary>
    public void ProcessArchive(ArchieveType type, int value, int conditon = Any)
    {
        if (!DataCenter.Instance.IsNorMalMode() || Guide.GuideManager.Instance.IsGuiding)
        {
            return;
        }

        // First all are judged, then moved: the lists must not change while they are walked.
        List<(AchiveData Entry, Outcome Outcome)> judged = [];
        foreach (var row in GetTypeArchive(type, conditon))
        {
            foreach (var entry in GetArchiveData(row))
            {
                if (type == ArchieveType.NoDiscardPassLayer)
                {
                    Debug.LogFormat("ArchieveType.NoDiscardPassLayer{0}", row.ID);
                }

                judged.Add((entry, Judge(row, entry, value)));
            }
        }

        judged.FindAll(entry => entry.Outcome == Outcome.Complete).ForEach(entry => CompleteArchive(entry.Entry));
        judged.FindAll(entry => entry.Outcome == Outcome.Fail).ForEach(entry => FailArchive(entry.Entry));
        Account.SaveAccountSoon();
    }

    /// <summary>Begins the progress anew for the rows that ask for it at this moment: 1 a new run, 2 a new battle.</summary>
    public void ClearArchiveData(int clearFlag)
    {
        var rows = ConfigureManager.Instance.GetAchieveConfig().Values.SelectMany(kind => kind.Values);
        foreach (var entry in rows.Where(row => row.clear == clearFlag).SelectMany(GetArchiveData))
        {
            entry.value = 0;
        }

        Account.SaveAccountSoon();
    }

    private static Outcome Judge(Achievement row, AchiveData entry, int value)
    {
        switch (row.threshold)
        {
            case Replace:
                entry.value = value;
                bool isReached = row.contrast switch
                {
                    0 => entry.value >= row.value,
                    1 => entry.value < row.value,
                    _ => entry.value == row.value,
                };
                return isReached ? Outcome.Complete : row.predicate == 1 ? Outcome.Fail : Outcome.Open;
            case Add:
                entry.value = int.CreateSaturating((long)entry.value + value);
                return row.predicate switch
                {
                    0 => entry.value >= row.value ? Outcome.Complete : Outcome.Open,
                    1 => entry.value <= row.value ? Outcome.Complete : Outcome.Fail,
                    _ => Outcome.Open,
                };
            default:
                return Outcome.Open;
        }
    }
}
