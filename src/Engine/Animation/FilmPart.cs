namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Something to see in a film, with its way through the picture and the time in which it is there.</summary>
internal sealed class FilmPart
{
    public required string Kind { get; init; }

    /// <summary>Sprite, figure or text.</summary>
    public required string Content { get; init; }

    public float Size { get; init; } = 1;

    public string? Color { get; init; }

    /// <summary>Darkness of its shadow on the ground.</summary>
    public float Shadow { get; init; }

    public float From { get; init; }

    public float Until { get; init; } = float.PositiveInfinity;

    /// <summary>The states that a figure plays, each from its time on.</summary>
    public required IReadOnlyList<(float Time, string State)> States { get; init; }

    public required IReadOnlyList<ClipTrack> Tracks { get; init; }

    public JointPose At(float time)
    {
        var pose = JointPose.Rest;
        foreach (var track in Tracks)
        {
            pose.Set(track.Channel, track.At(time));
        }

        return pose;
    }
}
