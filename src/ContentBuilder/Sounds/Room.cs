namespace Dusmere.ContentBuilder;

using System;

/// <summary>The echo of a small wooden room: four delays that feed each other and lose their high tones.</summary>
internal sealed class Room
{
    /// <summary>Chosen so that no note of the scale is swallowed; others cancel some.</summary>
    private static readonly float[] Seconds = [0.0243f, 0.0336f, 0.0396f, 0.0482f];

    private readonly float[][] lines;
    private readonly int[] at = new int[4];
    private readonly float[] soft = new float[4];
    private readonly float keep;

    public Room(int rate, float keep)
    {
        this.keep = keep * 0.5f;
        lines = Array.ConvertAll(Seconds, time => new float[(int)(time * 1.7f * rate)]);
    }

    public (float Left, float Right) Next(float left, float right)
    {
        Span<float> heard = stackalloc float[4];
        for (int i = 0; i < 4; i++)
        {
            soft[i] += (lines[i][at[i]] - soft[i]) * 0.42f;
            heard[i] = soft[i];
        }

        (float a, float b, float c, float d) = (heard[0], heard[1], heard[2], heard[3]);
        Put(0, left + ((a + b + c + d) * keep));
        Put(1, right + ((a - b + c - d) * keep));
        Put(2, left + ((a + b - c - d) * keep));
        Put(3, right + ((a - b - c + d) * keep));
        return (a + c, b + d);
    }

    private void Put(int line, float value)
    {
        lines[line][at[line]] = value;
        at[line] = at[line] + 1 == lines[line].Length ? 0 : at[line] + 1;
    }
}
