namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Fixed colours of prices and of the language list.</summary>
public static class ColorClass
{
    public static readonly Color colorCanBuy = Color.Parse("FFF6E1");
    public static readonly Color colorNotBuy = Color.Parse("ADADAD");
    public static readonly Color colorNotChoice = Color.Parse("52362F");
    public static readonly Color colorToAn = Color.Parse("00000033");
    public static readonly Color colorToLiang = Color.Parse("00000000");
    public static readonly Color colorYuYanAn = Color.Parse("B4A8D8");
}

/// <summary>Colours of an achievement's progress.</summary>
public static class ProgressColor
{
    /// <summary>The goal is met and the reward waits.</summary>
    public static readonly Color Canget = Color.Parse("E5FFAF");

    public static readonly Color HasGetget = Color.Parse("A082DB");
}
