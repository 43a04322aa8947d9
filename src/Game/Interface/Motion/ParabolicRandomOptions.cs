namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The ranges that a random throw is drawn from.</summary>
[Authored]
public sealed class ParabolicRandomOptions
{
    public float durationMin { get; set; }

    public float durationMax { get; set; }

    public Vector3 gravityMin { get; set; }

    public Vector3 gravityMax { get; set; }

    public Vector3 v0Min { get; set; }

    public Vector3 v0Max { get; set; }

    /// <summary>When the thrown thing starts to fade; for whoever throws it.</summary>
    public float timeToStartFade { get; set; }

    public Vector3 RandomV0 => RandomVector3(v0Min, v0Max);

    public Vector3 RandomGravity => RandomVector3(gravityMin, gravityMax);

    public float RandomDuration => ShowRandom.Current.Range(durationMin, durationMax);

    private static Vector3 RandomVector3(Vector3 from, Vector3 to)
    {
        var random = ShowRandom.Current;
        float x = random.Range(from.X, to.X);
        float y = random.Range(from.Y, to.Y);
        return new Vector3(x, y, random.Range(from.Z, to.Z));
    }
}
