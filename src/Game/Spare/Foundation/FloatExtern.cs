namespace Dusmere.Game;

using System.Globalization;

public static class FloatExtern
{
    /// <summary>The number as text, with words for the two ends that ranges use as "no limit".</summary>
    public static string BorderStr(this float value) => value switch
    {
        float.MinValue => "min",
        float.MaxValue => "max",
        _ => value.ToString(CultureInfo.InvariantCulture),
    };
}
