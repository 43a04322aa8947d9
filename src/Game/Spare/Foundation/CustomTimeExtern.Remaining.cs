/*
 * Formats a countdown, with English words for English and Chinese ones for every other language.
 */
namespace Dusmere.Game;

using System.Globalization;

public static partial class CustomTimeExtern
{
    /// <summary>The time left until the target in its two largest units, such as 3天05小时.</summary>
    public static string GetRemainTime(this CustomTimeInfo time, CustomTimeInfo target)
    {
        var span = ToDateTime(target) - ToDateTime(time);
        var (dayWord, hourWord, minuteWord, secondWord) = LocalizationManager.Instance.userLanguage == SystemLanguage.English
            ? ("Day", "Hour", "Minute", "Second")
            : ("天", "小时", "分", "秒");
        string hours = Padded(span.Hours) + hourWord;
        string minutes = Padded(span.Minutes) + minuteWord;
        // 90 minutes give 01小时30分; 59 minutes and 5 seconds give 59分05秒. A target already past
        // counts as less than 1 and shows minutes and seconds.
        return span.TotalHours switch
        {
            >= 24 => span.Days.ToString(CultureInfo.InvariantCulture) + dayWord + hours,
            < 1 => minutes + Padded(span.Seconds) + secondWord,
            _ => hours + minutes,
        };
    }

    /// <summary>
    /// A negative part stays unpadded: -5 gives -5, while 5 gives 05.
    /// </summary>
    private static string Padded(int part) => part.ToString(part < 0 ? "0" : "00", CultureInfo.InvariantCulture);
}
