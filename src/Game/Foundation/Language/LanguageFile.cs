namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// Reads the text form of a language table: lines of <c>key = "value"</c>. A value that does not end with a quote goes
/// on over the following lines; a semicolon at the end of a line is ignored; \n is a line break.
/// </summary>
public static class LanguageFile
{
    public static Dictionary<string, string> Parse(string text)
    {
        var table = new Dictionary<string, string>(StringComparer.Ordinal);
        string key = "";
        string pending = "";
        foreach (string piece in text.TrimStart('\uFEFF').Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            string line = piece.TrimEnd(';');
            int sign = line.IndexOf('=', StringComparison.Ordinal);
            if (sign < 0)
            {
                string more = Unescape(line);
                bool isEnd = more.EndsWith('"');
                pending += "\r\n" + (isEnd ? more[..^1] : more);
                if (isEnd)
                {
                    table[key] = pending;
                }

                continue;
            }

            key = line[..sign].Trim('"', ' ');
            string value = Unescape(line[(sign + 1)..]);
            if (value is "" or "\"")
            {
                Debug.Log("");
                pending = value;
            }
            else if (value.EndsWith('"'))
            {
                table[key] = pending = value[1..^1];
            }
            else
            {
                pending = value[1..];
            }
        }

        return table;
    }

    private static string Unescape(string part) => part.Trim(' ').Replace("\\n", "\n", StringComparison.Ordinal);
}
