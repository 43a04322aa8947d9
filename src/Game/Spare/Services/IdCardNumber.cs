namespace Dusmere.Game;

using System;
using System.Globalization;
using System.Linq;

/// <summary>The citizen identification number of GB 11643-1999: 18 characters, or 15 digits in its older form.</summary>
public static class IdCardNumber
{
    private const string CheckCharacters = "10x98765432";

    private static readonly int[] Provinces =
    [
        11, 12, 13, 14, 15, 21, 22, 23, 31, 32, 33, 34, 35, 36, 37, 41, 42, 43, 44, 45, 46,
        50, 51, 52, 53, 54, 61, 62, 63, 64, 65, 71, 81, 82, 91,
    ];

    /// <summary>The birthday that a well-formed number names; none for any other text.</summary>
    public static DateOnly? CheckIdCardFormat(string number)
    {
        if (number.Length is not (15 or 18))
        {
            Debug.Log("身份证验证位数不通过");
            return null;
        }

        bool isOld = number.Length == 15;
        string digits = isOld ? number : number[..17];
        bool isWellFormed = digits.All(char.IsAsciiDigit) && Provinces.Contains(digits[..2].ToInt())
            && (isOld || char.ToLowerInvariant(number[17]) == CheckCharacter(digits));
        return isWellFormed
            && DateOnly.TryParseExact(
                isOld ? "19" + number[6..12] : number[6..14], "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birth)
            ? birth
            : null;
    }

    /// <summary>ISO 7064 MOD 11-2.</summary>
    private static char CheckCharacter(string digits) =>
        CheckCharacters[digits.Aggregate(0, static (sum, digit) => (sum + digit - '0') * 2 % 11)];
}
