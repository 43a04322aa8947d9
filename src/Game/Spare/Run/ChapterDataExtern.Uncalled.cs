namespace Dusmere.Data;

using Dusmere.QellData;

public static partial class ChapterDataExtern
{
    public static bool IsPlayFilm(Chapter chapter) => GetConfig(chapter)?.EndMovie == 1;
}
