namespace Dusmere.Game;

using Dusmere.QellData;

public static partial class JobDataChapter
{
    /// <summary>Makes the following chapter the current one, if there is one.</summary>
    public static void SetNextLevelChapter(JobData job) => SetChapter(job, job._currentChapter + 1);

    /// <summary>Puts a record in the place of the one with its id.</summary>
    public static void SetChapter(JobData job, Chapter chapter)
    {
        if (job._chapters.FindIndex(held => held.id == chapter.id) is >= 0 and var place)
        {
            job._chapters[place] = chapter;
        }
    }
}
