/*
 * Turns the text of a track into keys with rising times and works out the value at any moment
 * between them. Parse refuses text without a key, so End and At can count on one. FigureReader
 * parses the tracks, and FigurePlan.Pose calls At while it sets the joints.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>
/// One channel of one joint through a clip. Written as "time:value" pairs; the name of an ease behind a pair tells how
/// the joint comes there: "0:0 0.2:-80 OutQuad 0.35:60 InQuad".
/// </summary>
internal sealed class ClipTrack(string joint, JointPose.Channel channel, ClipTrack.Key[] keys)
{
    public string Joint { get; } = joint;

    public JointPose.Channel Channel { get; } = channel;

    public float End => keys[^1].Time;

    public static ClipTrack Parse(string joint, JointPose.Channel channel, string text)
    {
        var keys = new List<Key>();
        foreach (string word in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            int colon = word.IndexOf(':', StringComparison.Ordinal);
            if (colon < 0 && keys.Count > 0 && Enum.TryParse(word, out Ease ease))
            {
                // The ease goes to the key just read, so an ease before the first key is refused.
                keys[^1] = keys[^1] with { Ease = ease };
            }
            else if (colon > 0 && Number(word.AsSpan(0, colon), out float time) && Number(word.AsSpan(colon + 1), out float value)
                && (keys.Count == 0 || time > keys[^1].Time))
            {
                keys.Add(new Key(time, value, Ease.InOutSine));
            }
            else
            {
                throw new FormatException($"\"{word}\" does not fit: write time:value with rising times, and eases behind them.");
            }
        }

        return keys.Count > 0 ? new ClipTrack(joint, channel, [.. keys]) : throw new FormatException("A track needs a key.");

        static bool Number(ReadOnlySpan<char> part, out float value) =>
            float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out value);
    }

    public float At(float time)
    {
        // Finds the first key later than the time. In "0:0 0.2:-80 OutQuad" at 0.1 that is the
        // second, so OutQuad is evaluated at 0.1 / 0.2 = 0.5 on the way from 0 to -80.
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }

        // Before the first key and from the last one on, the nearest value holds.
        if (next == 0 || next == keys.Length)
        {
            return keys[Math.Max(next - 1, 0)].Value;
        }

        ref readonly var from = ref keys[next - 1];
        ref readonly var to = ref keys[next];
        return float.Lerp(from.Value, to.Value, Eases.Evaluate(to.Ease, (time - from.Time) / (to.Time - from.Time)));
    }

    public readonly record struct Key(float Time, float Value, Ease Ease);
}
