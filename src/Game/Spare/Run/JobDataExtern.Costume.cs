namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.QellData;

public static partial class JobDataExtern
{
    /// <summary>Whether the hero wears another costume than his first: their figures are named like "Warrior_2".</summary>
    public static bool IsSkinModel(JobData job) => JobDataRes.GetRolePrefabName(job).Contains('_');
}
