/*
 * Answers two yes-or-no questions about a rune from the current player's state: the skill tree and
 * the job's rune history.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static partial class RuneExtern
{
    /// <summary>
    /// False when the lookup gives no ids, even if both runes are the same. The lookup is made for
    /// the first rune alone.
    /// </summary>
    public static bool IsInSameSkillGroup(this Rune rune, Rune compareRune) =>
        PlayerData.Instance.GetPreviewTalentLv2(rune.ID) is { Count: > 0 } others
        && (rune.ID == compareRune.ID || others.Contains(compareRune.ID));

    public static bool IsHaveHistory(this Rune rune) => PlayerData.Instance.Job.GetRuneHistory.Contains(rune.ID);
}
