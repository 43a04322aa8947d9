/*
 * Reads a chapter's flags and table row, and pays its reward for passing.
 */
namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.QellData;

public static partial class ChapterDataExtern
{
    public static bool IsPlayFilm(Chapter chapter) => GetConfig(chapter)?.EndMovie == 1;

    /// <summary>
    /// A null chapter compares as false.
    /// </summary>
    public static bool IsHasData(Chapter? chapter) => chapter?.dungeons.Count > 0;

    public static bool IsPass(Chapter chapter) => chapter.isPass == 1;

    /// <summary>Grants the items of a passed chapter, once; the caller saves.</summary>
    public static void GetPassReward(Chapter chapter)
    {
        if (chapter is { isPass: 1, isGetPassReward: 0 })
        {
            (GetConfig(chapter)?.ChapterReward).ToIntList(';').ForEach(static item => AccountDataManager.Instance.AddItem(item));
            // The mark makes a second call grant nothing; it is set even if the chapter has no
            // table row.
            chapter.isGetPassReward = 1;
        }
    }
}
