/*
 * Splits a text into items, one for each character or picture, and collects the styles they refer
 * to by index. Read walks through the text and offers each stretch in angle brackets to ReadMark,
 * which changes the current style, adds an item or refuses. Open and Close keep a stack of the
 * styles to return to. Both lists belong to the caller and are emptied at the start of each
 * reading, so earlier indexes lose their meaning.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;

/// <summary>
/// Reads a rich text: color, size, font with material, nobr and sprite marks, nested in any way. A mark without an end holds to the
/// end of the text; what is no mark stays text.
/// </summary>
internal sealed class TextMarkup(List<TextItem> items, List<TextStyle> styles)
{
    /// <summary>
    /// Each entry holds the kind of the mark and the style in force before it.
    /// </summary>
    private readonly Stack<(char Kind, int Style)> open = new();
    private int style;
    private int unbrokenDepth;
    /// <summary>
    /// Index of the first item of the outermost nobr stretch; it has a meaning while the depth is
    /// above 0.
    /// </summary>
    private int unbrokenFrom;

    public void Read(string text, TextStyle first, bool isRich)
    {
        items.Clear();
        styles.Clear();
        open.Clear();
        styles.Add(first);
        style = 0;
        unbrokenDepth = 0;
        for (int at = 0; at < text.Length;)
        {
            // A refused mark falls through and its bracket is read as a plain character, so "a<b>"
            // stays as written.
            if (isRich && text[at] == '<' && text.IndexOf('>', at) is > 0 and var end && ReadMark(text.AsSpan(at + 1, end - at - 1)))
            {
                at = end + 1;
                continue;
            }

            // Half of a surrogate pair becomes the replacement character, and the length still
            // moves the reading on.
            if (Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out int length) != System.Buffers.OperationStatus.Done)
            {
                rune = Rune.ReplacementChar;
            }

            at += length;
            // Dropping the carriage return makes "\r\n" a single line break.
            if (rune.Value != '\r')
            {
                // The first character of the stretch is not joined, so a line may still end before
                // it.
                bool isJoined = unbrokenDepth > 0 && items.Count > unbrokenFrom;
                items.Add(new TextItem { Character = rune.Value, Style = style, IsJoined = isJoined });
            }
        }
    }

    private bool ReadMark(ReadOnlySpan<char> mark)
    {
        if (mark is "nobr" or "/nobr")
        {
            unbrokenFrom = unbrokenDepth == 0 ? items.Count : unbrokenFrom;
            // An end too many leaves the depth at 0 instead of weakening the next stretch.
            unbrokenDepth = Math.Max(0, unbrokenDepth + (mark[0] == '/' ? -1 : 1));
            return true;
        }

        if (mark.StartsWith("/"))
        {
            return Close(mark[1..]);
        }

        // Each mark copies the current style and changes its own part, so an outer color lives on
        // inside a size mark.
        var now = styles[style];
        if (mark.StartsWith("color=") && Color.TryParse(Unquote(mark[6..]), out var color))
        {
            return Open('c', now with { Color = color });
        }

        // The short form opens the same kind as a color mark, so "</color>" ends it.
        if (mark.StartsWith("#") && Color.TryParse(mark, out color))
        {
            return Open('c', now with { Color = color });
        }

        if (mark.StartsWith("size=") && TryReadSize(Unquote(mark[5..]), now.Size, out float size))
        {
            return Open('s', now with { Size = size });
        }

        if (mark.StartsWith("font="))
        {
            string material = Value(mark, "material=");
            // A missing or unknown material keeps the one in force.
            return Open('f', now with
            {
                Face = Fonts.Current.Get(Value(mark, "font=")),
                Material = material.Length > 0 ? Materials.Current.Find(material) ?? now.Material : now.Material,
            });
        }

        if (mark.StartsWith("sprite="))
        {
            string name = Value(mark, "name=");
            items.Add(new TextItem
            {
                Character = -1,
                Style = style,
                Sprite = SpriteSets.Current.Get(Value(mark, "sprite="), name),
                IsOverlay = Fonts.Current.OverlaySprites.Contains(name),
            });
            return true;
        }

        if (mark is "br")
        {
            items.Add(new TextItem { Character = '\n', Style = style });
            return true;
        }

        return false;
    }

    private bool Open(char kind, TextStyle next)
    {
        open.Push((kind, style));

        // Stretches that look alike share a style, and so are drawn in one go.
        style = styles.IndexOf(next);
        if (style < 0)
        {
            style = styles.Count;
            styles.Add(next);
        }

        return true;
    }

    private bool Close(ReadOnlySpan<char> name)
    {
        // Ends of other names are refused and stay visible as text.
        char kind = name switch { "color" => 'c', "size" => 's', "font" => 'f', _ => '\0' };
        if (kind == '\0')
        {
            return false;
        }

        // An end without a beginning is dropped; marks left open inside end with the outer one.
        foreach ((char openKind, _) in open)
        {
            if (openKind == kind)
            {
                // Popping during the enumeration works because this loop returns before the
                // enumerator moves on: the kind is known to be in the stack. For a color with a
                // size opened inside, "</color>" pops both and restores the style before the
                // color; a later "</size>" finds nothing and is dropped.
                while (open.Pop() is var (popped, before))
                {
                    style = before;
                    if (popped == kind)
                    {
                        return true;
                    }
                }
            }
        }

        return true;
    }

    private static bool TryReadSize(ReadOnlySpan<char> text, float now, out float size)
    {
        bool isPart = text.EndsWith("%");
        bool isChange = text.StartsWith("+") || text.StartsWith("-");
        if (!float.TryParse(isPart ? text[..^1] : text, NumberStyles.Float, CultureInfo.InvariantCulture, out size))
        {
            return false;
        }

        // From a size of 24, "50%" gives 12, "+4" gives 28, "-4" gives 20 and "30" gives 30;
        // nothing goes below 1.
        size = Math.Max(1, isPart ? now * size / 100 : isChange ? now + size : size);
        return true;
    }

    /// <summary>The value after a name, with or without quotes.</summary>
    private static string Value(ReadOnlySpan<char> mark, string name)
    {
        int at = mark.IndexOf(name, StringComparison.Ordinal);
        if (at < 0)
        {
            return "";
        }

        var rest = mark[(at + name.Length)..];
        // An unquoted value ends at a space, a quoted one at the next quote and so may hold
        // spaces; without its end it runs to the end of the mark.
        char stop = ' ';
        if (rest.StartsWith("\""))
        {
            rest = rest[1..];
            stop = '"';
        }

        int end = rest.IndexOf(stop);
        return (end < 0 ? rest : rest[..end]).ToString();
    }

    private static ReadOnlySpan<char> Unquote(ReadOnlySpan<char> text) => text.Trim('"');
}
