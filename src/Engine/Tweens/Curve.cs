/*
 * Maps a time to a value along cubic pieces between keys. The constructor and Parse both fill the
 * list through Add, which keeps the keys in rising order of time with one key per time. Evaluate
 * depends on that order: Wrap folds a time outside the keys back into their range, a search finds
 * the two keys around it, and Between blends them. A curve without keys gives 0.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// A smooth line through keys. In text form it is a list of "time,value" pairs: "0,0 0.6,1.1 1,1";
/// a third number sets the slope at a key, otherwise the line bends gently through it.
/// </summary>
public sealed class Curve
{
    private readonly List<CurveKey> keys = [];

    public Curve()
    {
    }

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        foreach (var key in keys)
        {
            Add(key);
        }
    }

    public IReadOnlyList<CurveKey> Keys => keys;

    public CurveWrap WrapBefore { get; set; }

    public CurveWrap WrapAfter { get; set; }

    /// <summary>Time of the last key.</summary>
    public float Length => keys.Count == 0 ? 0 : keys[^1].Time;

    /// <summary>The straight line that stands in wherever no curve was given.</summary>
    public static Curve Linear() => new(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1));

    public static Curve Parse(string text)
    {
        string[] points = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        // All points are read before any key is made, because the slope at a point needs the one
        // after it.
        var values = new (float Time, float Value, float? Slope)[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            string[] parts = points[i].Split(',');
            if (parts.Length is < 2 or > 3)
            {
                throw new FormatException($"\"{points[i]}\" is no point of a curve: write time,value or time,value,slope.");
            }

            values[i] = (Number(parts[0]), Number(parts[1]), parts.Length == 3 ? Number(parts[2]) : null);
        }

        var curve = new Curve();
        for (int i = 0; i < values.Length; i++)
        {
            (float time, float value, float? given) = values[i];
            // The slope runs from the point before to the point after, in the order of the text;
            // at an end the point itself stands in for the missing neighbour. For "0,0 0.6,1.1
            // 1,1" the middle slope is (1 - 0) / (1 - 0) = 1 and the last (1 - 1.1) / 0.4 = -0.25.
            float slope = given ?? SlopeBetween(values[Math.Max(i - 1, 0)], values[Math.Min(i + 1, values.Length - 1)]);
            curve.Add(new CurveKey(time, value, slope, slope));
        }

        return curve;

        static float Number(string part) => float.Parse(part, NumberStyles.Float, CultureInfo.InvariantCulture);

        static float SlopeBetween((float Time, float Value, float? Slope) a, (float Time, float Value, float? Slope) b) =>
            b.Time > a.Time ? (b.Value - a.Value) / (b.Time - a.Time) : 0;
    }

    /// <summary>Puts a key at its place in time and returns its index; a key at the same time is replaced.</summary>
    public int Add(CurveKey key)
    {
        int index = keys.Count;
        // Searching from the back makes adding keys in order of time cheap.
        while (index > 0 && keys[index - 1].Time > key.Time)
        {
            index--;
        }

        if (index > 0 && keys[index - 1].Time == key.Time)
        {
            keys[--index] = key;
        }
        else
        {
            keys.Insert(index, key);
        }

        return index;
    }

    public void RemoveAt(int index) => keys.RemoveAt(index);

    public float Evaluate(float time)
    {
        if (keys.Count == 0)
        {
            return 0;
        }

        time = Wrap(time);
        if (time <= keys[0].Time)
        {
            return keys[0].Value;
        }

        // The time is past the first key here, so the search can start at 1 and next - 1 is a
        // valid index.
        int next = 1;
        while (next < keys.Count && keys[next].Time < time)
        {
            next++;
        }

        return next == keys.Count ? keys[^1].Value : Between(keys[next - 1], keys[next], time);
    }

    /// <summary>The value at a part of the whole length, from 0 to 1.</summary>
    public float EvaluateProgress(float progress) => Evaluate(progress * Length);

    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        // Add lets no two keys share a time, so the width is above 0. Slopes are per unit of time,
        // and multiplying by the width fits them to t, which runs from 0 to 1.
        float width = b.Time - a.Time;
        float t = (time - a.Time) / width;
        float t2 = t * t;
        float t3 = t2 * t;
        return (((2 * t3) - (3 * t2) + 1) * a.Value)
            + ((t3 - (2 * t2) + t) * width * a.SlopeOut)
            + (((3 * t2) - (2 * t3)) * b.Value)
            + ((t3 - t2) * width * b.SlopeIn);
    }

    private float Wrap(float time)
    {
        float start = keys[0].Time;
        float length = keys[^1].Time - start;
        // A time exactly on the last key counts as inside, so a looping curve still reaches its
        // last value there.
        var wrap = time < start ? WrapBefore : time > start + length ? WrapAfter : CurveWrap.Clamp;
        if (wrap == CurveWrap.Clamp || length <= 0)
        {
            return time;
        }

        // Floor, not a cast, keeps the part between 0 and 1 before the first key too. With keys
        // from 0 to 2, time 2.5 gives round 1 and part 0.25: Loop reads at 0.5, PingPong turns the
        // odd round about and reads at 1.5. Time -0.5 gives round -1 and part 0.75, so 1.5 and
        // 0.5.
        float rounds = (time - start) / length;
        int round = (int)MathF.Floor(rounds);
        float part = rounds - round;
        return start + (length * (wrap == CurveWrap.PingPong && (round & 1) != 0 ? 1 - part : part));
    }
}
