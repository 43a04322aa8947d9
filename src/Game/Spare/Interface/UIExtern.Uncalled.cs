/*
 * Turns durations and counts into short texts for display, and offers small helpers to find an
 * object by name or get a component. Both duration methods share InternalHumanReadableTime and
 * differ only in the form they give it for each unit.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;
using System.Text;
using Dusmere.Engine;

public static partial class UIExtern
{
    /// <summary>"01:02:05", or "1d 01:01" from one day on.</summary>
    public static string HumanReadableTime(long seconds) => InternalHumanReadableTime(seconds, "{0:D}d ", "{0:D2}", ":{0:D2}", ":{0:D2}");

    /// <summary>The same in words of the current language.</summary>
    public static string HumanReadableTime2(long seconds)
    {
        var texts = LocalizationManager.Instance;
        return InternalHumanReadableTime(
            seconds, texts.GetString("day"), texts.GetString("hour"), texts.GetString("min"), texts.GetString("second"));
    }

    /// <summary>"999", "1.5K", "2M".</summary>
    public static string HumanReadableByteCount(long count)
    {
        if (count == 0)
        {
            return "0";
        }

        // Made a double before Abs, because Math.Abs throws for long.MinValue.
        double size = Math.Abs((double)count);
        int place = 0;
        // Stops at the last unit, so still larger counts just show a larger number.
        while (size >= 1000 && place < Units.Length - 1)
        {
            size /= 1000;
            place++;
        }

        // Puts back the sign that Abs took off. Halves go to the even digit: 1250 becomes 1.25 and
        // then 1.2.
        double value = Math.Round(size, 1, MidpointRounding.ToEven) * Math.Sign(count);
        return value.ToString(CultureInfo.InvariantCulture) + Units[place];
    }

    /// <summary>An object by name at or below another, hidden ones included.</summary>
    public static SceneObject? FindInactiveObject(SceneObject parent, string name) =>
        parent.Name == name ? parent : parent.FindBelow(name, includeHidden: true);

    public static T GetComponentInstance<T>(SceneObject target) where T : Component, new() => target.GetOrAdd<T>();

    private static string InternalHumanReadableTime(long rest, string days, string hours, string minutes, string seconds)
    {
        var text = new StringBuilder();
        // At most three units are written, so a text with days has no seconds: 93784 gives "1d
        // 02:03".
        int sections = 3;
        if (rest >= 86400)
        {
            Write(days, 86400);
        }

        Write(hours, 3600);
        Write(minutes, 60);
        Write(seconds, 1);
        return text.ToString();

        // Writes the whole units and leaves the remainder in rest, so calls must run from the
        // largest unit to the smallest: 3725 gives 1 hour, then 2 minutes from 125, then 5
        // seconds.
        void Write(string form, long unit)
        {
            if (sections > 0)
            {
                text.Append(TextForm.Fill(form, rest / unit));
                rest %= unit;
                sections--;
            }
        }
    }
}
