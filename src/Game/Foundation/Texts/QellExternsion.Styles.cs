namespace Dusmere.Game;

using System;
using System.Text;
using Dusmere.Engine;

// Tags of the rich texts, and colours.
public static partial class QellExternsion
{
    private const int ColorMax = 255;

    public static string ToRed(this string str) => ToColorByStr(str, "#FF0000", keepEmpty: true);

    /// <summary>The text in a colour such as #FF8000; an empty text stays empty.</summary>
    public static string ToColorByStr(this string str, string color) => ToColorByStr(str, color, keepEmpty: false);

    /// <summary>The text with a stroke through it, drawn by a sprite after every character but the last.</summary>
    public static string ToStrikethrough(this string str)
    {
        string stroke = GetIcon(LocalizationManager.Instance.userLanguage == SystemLanguage.English ? "xian_en" : "xian");
        var text = new StringBuilder();
        for (int i = 0; i < str.Length; i++)
        {
            text.Append(str[i]).Append(i < str.Length - 1 ? stroke : string.Empty);
        }

        return text.ToString();
    }

    public static string GetFontNameByLanguage() => LocalizationManager.Instance.userLanguage switch
    {
        SystemLanguage.English => "EnglishSDF",
        SystemLanguage.Japanese => "JapaneseSDF",
        SystemLanguage.Russian => "RomicNormalSDF",
        SystemLanguage.ChineseTraditional => "TraditionalChineseSDF",
        _ => "SimplifiedChineseSDF",
    };

    /// <summary>The text with a white outline.</summary>
    public static string toWhiteOuterMat(this string str) => toOrderMat(str, "whiteOuter 1");

    /// <summary>The text in a material of the language's font.</summary>
    public static string toOrderMat(this string str, string matName)
    {
        string font = GetFontNameByLanguage();
        return "<font=\"" + font + "\" material=\"" + font + "_" + matName + "\">" + str + "</font>";
    }

    /// <summary>Reads RRGGBB or RRGGBBAA, with or without hash; white for any other length.</summary>
    public static Color GetColor(this string color)
    {
        string digits = color.Replace("#", string.Empty, StringComparison.Ordinal).ToUpperInvariant();
        if (digits.Length is not (6 or 8))
        {
            return Color.White;
        }

        return new Color(Part(0), Part(2), Part(4), digits.Length == 8 ? Part(6) : 1);

        float Part(int start) => IntValueFromHexString(digits.Substring(start, 2)) / (float)ColorMax;
    }

    /// <summary>The value of upper-case hexadecimal digits; every other character counts 0.</summary>
    public static int IntValueFromHexString(this string strHex)
    {
        int value = 0;
        foreach (char digit in strHex)
        {
            value = (value * 16) + digit switch
            {
                >= '0' and <= '9' => digit - '0',
                >= 'A' and <= 'F' => digit - 'A' + 10,
                _ => 0,
            };
        }

        return value;
    }

    private static string ToColorByStr(string str, string color, bool keepEmpty) =>
        str.Length == 0 && !keepEmpty ? string.Empty : "<color=" + color + ">" + str + "</color>";
}
