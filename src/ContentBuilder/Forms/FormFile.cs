namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;

/// <summary>A file of forms that is built into the program: headings in [ ], and below them lines of "left = right".</summary>
internal static class FormFile
{
    public static IEnumerable<(string[] Heading, string Left, string Right)> Read(string name)
    {
        using var text = new StreamReader(typeof(FormFile).Assembly.GetManifestResourceStream(name)!);
        string[] heading = [];
        while (text.ReadLine() is { } line)
        {
            if (line.StartsWith('['))
            {
                heading = line.Trim('[', ']').Split(' ');
            }
            else if (line.Length > 0 && !line.StartsWith("# "))
            {
                string[] sides = line.Split(" = ");
                yield return (heading, sides[0], sides.Length > 1 ? sides[1] : "");
            }
        }
    }
}
