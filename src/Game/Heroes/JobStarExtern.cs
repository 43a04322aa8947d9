namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What one star level gives a new hero; nothing without a row.</summary>
public static class JobStarExtern
{
    public static int Increment(JobStarLevel? config, JobIncrementKind kind) => BuffManaager.ParseJobIncrement(config?.buff, kind);

    public static List<SkillData> SkillIncrement(JobStarLevel? config) => BuffManaager.ParseSkillDataList(config?.buff);
}
