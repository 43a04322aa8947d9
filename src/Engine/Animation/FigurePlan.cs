namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>How a figure is put together and how it moves; all figures of that name share it.</summary>
public sealed class FigurePlan : IAsset
{
    private readonly Dictionary<string, int> joints = new(StringComparer.Ordinal) { [WholeJoint] = 0 };
    private readonly Dictionary<string, (FigureClip Clip, int[] Joints)> clips = new(StringComparer.Ordinal);
    private readonly List<FigureClip> clipList = [];

    internal FigurePlan(string name, FigurePart[] parts, FigurePoint[] points)
    {
        Name = name;
        Parts = parts;
        Points = points;
        for (int i = 0; i < parts.Length; i++)
        {
            joints[parts[i].Name] = i + 1;
        }

        DrawOrder = new int[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            int at = i;
            for (; at > 0 && parts[DrawOrder[at - 1]].Order > parts[i].Order; at--)
            {
                DrawOrder[at] = DrawOrder[at - 1];
            }

            DrawOrder[at] = i;
        }
    }

    /// <summary>The joint that moves everything about the point between the feet.</summary>
    public const string WholeJoint = "all";

    public string Name { get; }

    public IReadOnlyList<FigureClip> Clips => clipList;

    internal FigurePart[] Parts { get; }

    internal FigurePoint[] Points { get; }

    /// <summary>The point between the feet in the whole drawing.</summary>
    internal Vector2 Foot { get; init; }

    /// <summary>Units by which it hovers above the ground.</summary>
    internal float Lift { get; init; }

    internal float Scale { get; init; } = 1;

    /// <summary>Drawn looking to the left: its forward is the other way.</summary>
    public bool FacesLeft { get; internal init; }

    /// <summary>The parts from back to front.</summary>
    internal int[] DrawOrder { get; }

    /// <summary>Lets workers read the sprite sets of its parts.</summary>
    public void Preload() => Array.ForEach(Parts, static part => SpriteSets.Current.Preload(part.Set));

    public FigureClip? FindClip(string name) => clips.TryGetValue(name, out var found) ? found.Clip : null;

    /// <summary>Adds a clip; one of the same name is replaced. Joints that the figure has not got stay out of it.</summary>
    internal void Add(FigureClip clip)
    {
        if (clips.TryGetValue(clip.Name, out var old))
        {
            clipList.Remove(old.Clip);
        }

        clipList.Add(clip);
        clips[clip.Name] = (clip, Array.ConvertAll(clip.Tracks, track => joints.GetValueOrDefault(track.Joint, -1)));
    }

    /// <summary>Where all joints stand while no clip moves them.</summary>
    internal void Rest(Span<JointPose> into)
    {
        into.Fill(JointPose.Rest);
        for (int i = 0; i < Parts.Length; i++)
        {
            into[i + 1].Alpha = Parts[i].IsHidden ? 0 : 1;
        }
    }

    /// <summary>Works out where all joints stand at a time of a clip.</summary>
    internal void Pose(FigureClip clip, float time, Span<JointPose> into)
    {
        Rest(into);
        int[] places = clips[clip.Name].Joints;
        for (int i = 0; i < clip.Tracks.Length; i++)
        {
            if (places[i] >= 0)
            {
                into[places[i]].Set(clip.Tracks[i].Channel, clip.Tracks[i].At(time));
            }
        }
    }
}
