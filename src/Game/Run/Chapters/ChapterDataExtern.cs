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
            chapter.dungeons.Clear();
            chapter.mapData = null;
            chapter.level = 1;
        }
    }
}
