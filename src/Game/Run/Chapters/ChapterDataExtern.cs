namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One chapter of a job's run.</summary>
public static partial class ChapterDataExtern
{
    public static Chapter CreateChapter(ChapterConfig config) => new() { id = config.id };

    public static Dungeon? GetCurrentDungeon(Chapter chapter)
    {
        int floors = chapter.dungeons.Count;
        if (floors == 0)
        {
            Debug.LogError("dungeons.Count == 0");
            return null;
        }

        if (chapter.level < 1 || chapter.level > floors)
        {
            Debug.LogErrorFormat("level out of Range : {0} / {1}", chapter.level, floors);
            return null;
        }

        return chapter.dungeons[chapter.level - 1];
    }

    /// <summary>Ends the chapter's run; the caller saves.</summary>
    public static void Clear(Chapter? chapter)
    {
        if (chapter is not null)
        {
            DeleteDungons(chapter);
            chapter.mapData = null;
            chapter.level = 1;
        }
    }

    public static void DeleteDungons(Chapter chapter) => chapter.dungeons.Clear();

    /// <summary>A run is under way, and the map of its floor has been made.</summary>
    public static bool IsHasRuntimeData(Chapter? chapter) => chapter?.mapData is not null;

    public static void SetRuntimeDataEmpty(Chapter chapter) => chapter.mapData = null;

    public static bool IsLastLevel(Chapter? chapter) => chapter?.mapData?.level >= chapter?.dungeons.Count;

    public static void SetUnlock(Chapter chapter) => chapter.isUnLocked = 1;

    public static bool IsUnlock(Chapter chapter) => chapter.isUnLocked == 1;

    public static ChapterConfig? GetConfig(Chapter chapter) => Tables.GetChapterConfig(chapter.id);

    /// <summary>Marks it as passed and ends its run; the caller saves the job and the account.</summary>
    public static void SetPass(Chapter chapter)
    {
        chapter.isPass = 1;
        Clear(chapter);
        if (chapter.id == PlayerData.Instance.JobData?._chapters.Count)
        {
            bool isFirst = AccountDataManager.Instance.AccountData.isPassAllChapterOnce++ == 0;
            EventCenter.instance.Raise(new DataEventPassAllChapter(isFirst));
        }
    }
}
