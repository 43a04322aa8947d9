namespace Dusmere.Game;

public static partial class RuneExtern
{
    /// <summary>Whether the job can learn the rune as a skill.</summary>
    public static bool IsInSkillTree(int rune, int job) =>
        ConfigureManager.Instance.GetPlayerConfig(job) is { } row
        && (row.randomSkill.ToParaList('|').Exists(group => group.ToIntList(';').Contains(rune))
            || row.untraSkill.ToIntList(';').Contains(rune));
}
