namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static class JobConfigureExtern
{
    /// <summary>The hero can be played. Against its name, the column is set for those who are still to come.</summary>
    public static bool IsOpenJob(this Job job) => job.isOpenJob == 0;
}
