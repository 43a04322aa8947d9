namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>One place of the camp's camera.</summary>
[Authored]
public sealed class CampsiteCameraInfo
{
    public CampsiteCameraType Type { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>Turn in degrees.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>Vertical opening angle in degrees.</summary>
    public float Field { get; set; } = 40;

    /// <summary>Counts on screens of 4:3 only.</summary>
    public bool IsForPad { get; set; }
}
