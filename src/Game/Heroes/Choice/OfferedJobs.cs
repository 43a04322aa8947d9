namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The heroes that can be chosen, in the order of their buttons.</summary>
public static class OfferedJobs
{
    public static readonly Job_Type[] All =
        [Job_Type.Warrior, Job_Type.Samurai, Job_Type.Paladin, Job_Type.Necromancer, Job_Type.Elementalist, Job_Type.Alchemist];
}
