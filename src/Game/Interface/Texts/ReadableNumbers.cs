namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Durations and large counts as players read them.</summary>
public static partial class UIExtern
{
    private static readonly string[] Units = ["", "K", "M", "B", "T", "P", "E"];
}
