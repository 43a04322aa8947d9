/*
 * Builds a fresh tutorial record in memory: an archer job is created, given its hero and chapter
 * by Init, then stored in a record with as many empty stage entries as Stages says.
 */
namespace Dusmere.Guide.Data;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public static partial class GuideDataManager
{
    public static GuideData CreateGuideData()
    {
        var data = new GuideData { _job = CreateGuidData() };
        data.stages.AddRange(Enumerable.Range(0, Stages).Select(static _ => new QellData.GuideStage()));
        return data;
    }

    public static JobData CreateGuidData()
    {
        var job = new JobData { jobType = (int)Job_Type.Archer, isUnlock = 1, _score = new ScoreData(), increment = new JobIncrement() };
        Init(job);
        return job;
    }
}
