namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

/// <summary>A hero that can be chosen, and what his pictures are called: his tag and the emblem of his talents.</summary>
public readonly record struct OfferedJob(Job_Type Job, string Tag, string Emblem);

/// <summary>The heroes that can be chosen, in the order of their buttons.</summary>
public static class OfferedJobs
{
    public static readonly OfferedJob[] All =
    [
        new(Job_Type.Warrior, "juedoushi", "shulianduLV1"),
        new(Job_Type.Samurai, "wushi", "shulianduLV3"),
        new(Job_Type.Paladin, "Paladin", "shulianduLV2"),
        new(Job_Type.Necromancer, "Necromancer", "shulianduLv4"),
        new(Job_Type.Elementalist, "Elementalist", "shulianduLv5"),
        new(Job_Type.Alchemist, "Alchemist", "shulianduLv6"),
    ];

    public static bool Include(Job_Type job) => Array.Exists(All, offered => offered.Job == job);
}
