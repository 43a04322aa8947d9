namespace Dusmere.Game;

/// <summary>Durations and large counts as players read them.</summary>
public static partial class UIExtern
{
    private static readonly string[] Units = ["", "K", "M", "B", "T", "P", "E"];
}
