/*
 * Turns a string with marks into positioned glyphs and pictures inside a box, and draws them.
 * Setters merely note that something has changed; the next drawing or question about measures goes
 * through Settle, which breaks the text into lines, places the items, builds the glyph runs and
 * finds the inked area, in that order, since each step reads what earlier ones wrote. The steps
 * share the lists of items, styles, lines and runs, and a line refers to its items by index. An
 * item whose Y is float.MinValue lies on a page that isn't shown, and the later steps pass over
 * it.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>
/// A text set into a box: set its properties, then draw it or ask for its measures. It is laid out only when
/// something has changed. Lengths are in the units of whoever draws it; spacings are in hundredths of the font size.
/// </summary>
public sealed class TextLayout
{
    private const float LineHeight = 1.3f;
    private const float Ascent = 1.0f;

    /// <summary>
    /// The markup reader holds this same list and the one of styles, and fills both anew at each
    /// break.
    /// </summary>
    private readonly List<TextItem> items = [];
    private readonly List<TextStyle> styles = [];
    private readonly List<Line> lines = [];
    private readonly List<Run> runs = [];
    private readonly TextMarkup markup;
    private string text = "";
    private string font = Fonts.Serif;
    private float fontSize = 24;
    private float width;
    private float height;
    private bool wraps = true;
    private bool autoSizes;
    private float minSize = 10;
    private float maxSize = 24;
    private float characterSpacing;
    private float lineSpacing;
    private bool isRich = true;
    private TextAlignment alignment;
    private TextAnchor anchor;
    private TextOverflow overflow;
    private int page = 1;
    private bool isDirty = true;
    /// <summary>
    /// Break writes this for each size it tries, so it is the fitted size once Settle is through.
    /// </summary>
    private float usedSize;
    private float contentWidth;
    private float contentHeight;
    private int pageCount = 1;
    private SKRect ink;
    /// <summary>
    /// A hash of what is shown and where, handed on with the ink so that a changed text can be told
    /// from an unchanged one.
    /// </summary>
    private int look;

    public TextLayout() => markup = new TextMarkup(items, styles);

    public string Text { get => text; set => Change(ref text, value ?? ""); }

    /// <summary>A name known to <see cref="Fonts"/>.</summary>
    public string Font { get => font; set => Change(ref font, value); }

    public float FontSize { get => fontSize; set => Change(ref fontSize, value); }

    /// <summary>Width of the box; 0 for a text that is as wide as it is.</summary>
    public float Width { get => width; set => Change(ref width, value); }

    /// <summary>
    /// With 0 the height limits neither the fitting nor the pages, and the anchor works around the
    /// point itself: a middle anchor puts half of the text above it.
    /// </summary>
    public float Height { get => height; set => Change(ref height, value); }

    /// <summary>Whether lines are broken at the width of the box.</summary>
    public bool Wraps { get => wraps; set => Change(ref wraps, value); }

    /// <summary>
    /// Chooses the largest size between <see cref="MinSize"/> and <see cref="MaxSize"/> with which the text fits its box.
    /// </summary>
    public bool AutoSizes { get => autoSizes; set => Change(ref autoSizes, value); }

    public float MinSize { get => minSize; set => Change(ref minSize, value); }

    public float MaxSize { get => maxSize; set => Change(ref maxSize, value); }

    /// <summary>
    /// Added to the advance of each character but not of pictures: 10 at size 20 gives 2 units
    /// more.
    /// </summary>
    public float CharacterSpacing { get => characterSpacing; set => Change(ref characterSpacing, value); }

    public float LineSpacing { get => lineSpacing; set => Change(ref lineSpacing, value); }

    /// <summary>Whether marks in angle brackets are read.</summary>
    public bool IsRich { get => isRich; set => Change(ref isRich, value); }

    public TextAlignment Alignment { get => alignment; set => Change(ref alignment, value); }

    public TextAnchor Anchor { get => anchor; set => Change(ref anchor, value); }

    public TextOverflow Overflow { get => overflow; set => Change(ref overflow, value); }

    /// <summary>The page shown, from 1.</summary>
    public int Page { get => page; set => Change(ref page, value); }

    /// <summary>
    /// Stays 1 unless the overflow is Page and the box has a height.
    /// </summary>
    public int PageCount => Settled().pageCount;

    /// <summary>
    /// Counts the lines of all pages; an empty text still has one line.
    /// </summary>
    public int LineCount => Settled().lines.Count;

    /// <summary>The font size in use, after fitting.</summary>
    public float UsedSize => Settled().usedSize;

    /// <summary>Width and height of the laid-out text.</summary>
    public Vector2 ContentSize => new(Settled().contentWidth, contentHeight);

    /// <summary>The size the text would take without a box; with a width given, broken at that width.</summary>
    public Vector2 Measure(float atWidth = 0)
    {
        // Fitting needs the box, so the used size must be settled first even when another width is
        // asked for.
        if (autoSizes || atWidth == (wraps ? width : 0))
        {
            Settle();
        }

        if (!isDirty && atWidth == (wraps ? width : 0))
        {
            return new Vector2(contentWidth, contentHeight);
        }

        // This overwrites the items and lines of the real layout, so the layout is marked as
        // changed and the next use sets it again.
        var size = Break(autoSizes ? usedSize : fontSize, atWidth);
        isDirty = true;
        return size;
    }

    /// <summary>Draws the text with the upper left corner of its box at a point (y down).</summary>
    public void Draw(SKCanvas canvas, float x, float y, Color color, float alpha = 1, Material? material = null)
    {
        Settle();
        if (runs.Count == 0)
        {
            return;
        }

        // Shadows and outlines of all runs come before the first letter, or those of a later run
        // would cover letters of an earlier one.
        var painter = TextPainter.Current;
        foreach (var run in runs)
        {
            painter.DrawBack(canvas, run.Blob, x, y, run.Size, run.Material ?? material, alpha * color.A);
        }

        foreach (var run in runs)
        {
            // The color of a mark replaces that of the text but keeps its fading: a marked alpha
            // of 0.5 in a text of alpha 0.5 gives 0.25, before the alpha of the call.
            var own = run.Color is { } marked ? marked.WithAlpha(marked.A * color.A) : color;
            painter.DrawFace(canvas, run.Blob, x, y, run.Material ?? material, own, alpha);
        }

        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Sprite is { } sprite && item.Y > float.MinValue)
            {
                (float w, float h) = SpriteSize(item, styles[item.Style].Size);
                // An overlay has no advance, so X is the seam between its neighbours, and it is
                // centred there.
                float left = item.IsOverlay ? item.X - (w / 2) : item.X;
                // The picture reaches 16% of its height below the baseline: at a height of 22 that
                // is about 3.5 units below and 18.5 above.
                var place = SKRect.Create(x + left, y + item.Y - h + (h * 0.16f), w, h);
                canvas.DrawSprite(sprite, place, Painter.Current.For(Color.White, alpha * color.A));
            }
        }
    }

    /// <param name="box">Leads from the text's box to the plane of the visual that shows it.</param>
    internal void Mark(ScreenMarks marks, in SKMatrix box)
    {
        Settle();
        if (!ink.IsEmpty)
        {
            marks.Add(ink, box, look);
        }
    }

    private static (float Width, float Height) SpriteSize(in TextItem item, float size)
    {
        if (item.Sprite is not { } sprite)
        {
            return (0, 0);
        }

        // The height follows the font size and the width keeps the picture's proportions: at size
        // 20 an inline picture of 64 by 32 becomes 44 by 22.
        float high = item.IsOverlay ? size : size * 1.1f;
        return (high * sprite.Width / sprite.Height, high);
    }

    private TextLayout Settled()
    {
        Settle();
        return this;
    }

    /// <summary>
    /// Setting an equal value costs a comparison and no new layout, so callers may set the same
    /// text again and again.
    /// </summary>
    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            isDirty = true;
        }
    }

    private void Settle()
    {
        if (!isDirty)
        {
            return;
        }

        isDirty = false;
        // A break width of 0 means that just the line breaks in the text itself end a line.
        float breakAt = wraps ? width : 0;
        if (autoSizes && (width > 0 || height > 0))
        {
            FitSize(breakAt);
        }
        else
        {
            Break(fontSize, breakAt);
        }

        Place();
        BuildRuns();
        FindInk();
    }

    /// <summary>The place of all letters and sprites, with room for an outline and a shadow.</summary>
    private void FindInk()
    {
        ink = SKRect.Empty;
        look = 0;
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Y > float.MinValue)
            {
                var style = styles[item.Style];
                float size = style.Size;
                // The margins are parts of the font size: at size 20 there are 12 units on either
                // side, 24 above the baseline and 10 below it.
                var own = new SKRect(
                    item.X - (size * 0.6f),
                    item.Y - (size * 1.2f),
                    item.X + item.Advance + (size * 0.6f),
                    item.Y + (size * 0.5f));
                ink = ink.IsEmpty ? own : SKRect.Union(ink, own);
                look = HashCode.Combine(look, item.Character, item.Sprite, own, style);
            }
        }
    }

    /// <summary>Halves the range of sizes until the largest that fits is found to a half unit.</summary>
    private void FitSize(float breakAt)
    {
        // If the smallest size exceeds the largest, the range shrinks to the largest alone.
        float low = Math.Min(minSize, maxSize);
        float high = maxSize;
        if (!Fits(Break(high, breakAt)))
        {
            // High is known not to fit, while low is taken on trust until a middle replaces it.
            // From 10 to 24 the first try is 17, and five halvings bring the range below half a
            // unit. If no tried size fits, the result stays at the smallest.
            while (high - low > 0.5f)
            {
                float middle = (low + high) / 2;
                if (Fits(Break(middle, breakAt)))
                {
                    low = middle;
                }
                else
                {
                    high = middle;
                }
            }

            // The last try may have been one that did not fit, so the items and lines must be made
            // again for the chosen size.
            Break(low, breakAt);
        }

        bool Fits(Vector2 size) => (width <= 0 || size.X <= width + 0.5f) && (height <= 0 || size.Y <= height + 0.5f);
    }

    /// <summary>
    /// Reads the marks, measures the items and fills the lines from left to right. It leaves the
    /// items without places; Place gives them those. A width of 0 turns wrapping off.
    /// </summary>
    private Vector2 Break(float size, float breakAt)
    {
        usedSize = size;
        var fonts = Fonts.Current;
        markup.Read(text, new TextStyle(fonts.Get(font), size, null, null), isRich);
        lines.Clear();
        // The span is taken after reading, because a list that grows may move to new storage and
        // leave an older span behind.
        var all = CollectionsMarshal.AsSpan(items);
        Measure(all, fonts);

        int start = 0;
        int lastBreak = -1;
        float x = 0;
        for (int i = 0; i < all.Length; i++)
        {
            if (all[i].Character == '\n')
            {
                // The line break itself belongs to no line: the paragraph ends before it and the
                // next starts after it.
                EndParagraph(all, start, i);
                start = i + 1;
                lastBreak = -1;
                x = 0;
                continue;
            }

            if (i > start && LineBreaking.IsAllowed(all[i - 1], all[i]))
            {
                lastBreak = i;
            }

            x += all[i].Advance;
            // Spaces may hang over the edge, as they don't count at the end of a line. The check
            // that the line has an earlier item lets one that is wider than the box stand alone
            // instead of looping on empty lines.
            if (breakAt > 0 && x > breakAt + 0.01f && i > start && !all[i].IsSpace)
            {
                // Without an allowed place the line is cut right before the item that overflows,
                // even inside a word. With a width of 100 and four Chinese characters of 30, the
                // sum reaches 120 at the fourth, so three stay and the fourth begins the next
                // line.
                int end = lastBreak > start ? lastBreak : i;
                lines.Add(LineOf(all, start, end));
                start = end;
                lastBreak = -1;
                x = 0;
                // The items between the break and this one move down too, so their widths are
                // summed again.
                for (int j = start; j <= i; j++)
                {
                    x += all[j].Advance;
                }
            }
        }

        EndParagraph(all, start, all.Length);
        (contentWidth, contentHeight) = (0, 0);
        foreach (var line in lines)
        {
            contentWidth = Math.Max(contentWidth, line.Width);
            contentHeight += line.Height;
        }

        // The space after the last line does not count.
        if (lineSpacing > 0 && lines.Count > 0)
        {
            contentHeight -= size * lineSpacing / 100;
        }

        return new Vector2(contentWidth, contentHeight);
    }

    private void Measure(Span<TextItem> all, Fonts fonts)
    {
        foreach (ref var item in all)
        {
            var style = styles[item.Style];
            if (item.Character == -1)
            {
                // Overlays take no room, so the characters beside them stay where they would be
                // without them.
                item.Advance = item.IsOverlay ? 0 : SpriteSize(item, style.Size).Width;
                continue;
            }

            // Control characters, the tab and the line break among them, keep a glyph and an
            // advance of 0.
            if (item.Character < ' ')
            {
                continue;
            }

            (item.Glyph, float advance) = style.Face.Measure(item.Character);
            // Glyph 0 means that the face lacks the character. If no substitute is found either,
            // the glyph stays 0 and the width is the spacing alone.
            if (item.Glyph == 0 && fonts.Substitute(item.Character) is { } other)
            {
                item.Substitute = other;
                (item.Glyph, advance) = other.Measure(item.Character);
            }

            item.Advance = (advance + (characterSpacing / 100)) * style.Size;
        }
    }

    /// <summary>A sign that would stand alone on the last line takes the one before it along, where there is enough above.</summary>
    private void EndParagraph(ReadOnlySpan<TextItem> all, int start, int end)
    {
        // The line above belongs to the same paragraph if it ends just where this one starts;
        // after a line break there is a gap of one item.
        if (lines is [.., var above] && above.End == start && LineBreaking.IsLoneSign(all[start..end]))
        {
            int earlier = start - 1;
            while (earlier > above.Start && !LineBreaking.IsAllowed(all[earlier - 1], all[earlier]))
            {
                earlier--;
            }

            var shorter = LineOf(all, above.Start, earlier);
            // The line above must stay at least as wide as the last. Five signs of 20 in a box of
            // 80 go from 4 and 1 to 3 and 2, but three in a box of 40 stay 2 and 1, since 20 is
            // less than 40.
            if (shorter.Width >= LineOf(all, earlier, end).Width)
            {
                (lines[^1], start) = (shorter, earlier);
            }
        }

        lines.Add(LineOf(all, start, end));
    }

    private Line LineOf(ReadOnlySpan<TextItem> all, int start, int end)
    {
        float wide = 0;
        // An empty line is as high as the style at its line break, or as the whole text's size at
        // the very end.
        float size = start < end ? 0 : start < all.Length ? styles[all[start].Style].Size : usedSize;
        int visibleEnd = end;
        while (visibleEnd > start && all[visibleEnd - 1].IsSpace)
        {
            visibleEnd--;
        }

        for (int i = start; i < end; i++)
        {
            wide += i < visibleEnd ? all[i].Advance : 0;
            size = Math.Max(size, styles[all[i].Style].Size);
        }

        // The tallest style sets the height of the line: size 20 with a spacing of 10 gives 20 *
        // 1.4 = 28.
        return new Line(start, end, wide, size, size * (LineHeight + (lineSpacing / 100)));
    }

    private void Place()
    {
        int firstLine = 0;
        int endLine = lines.Count;
        float shownHeight = contentHeight;
        pageCount = 1;
        if (overflow == TextOverflow.Page && height > 0)
        {
            (firstLine, endLine, shownHeight) = FindPage();
        }

        // With pages the anchor works on the height of the shown page, not of the whole text.
        float y = anchor switch
        {
            TextAnchor.Middle => (height - shownHeight) / 2,
            TextAnchor.Bottom => height - shownHeight,
            _ => 0,
        };
        var all = CollectionsMarshal.AsSpan(items);
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            bool isShown = i >= firstLine && i < endLine;
            float x = alignment switch
            {
                TextAlignment.Center => (width - line.Width) / 2,
                TextAlignment.Right => width - line.Width,
                _ => 0,
            };
            // Half of the line spacing goes above the letters: at size 20 and spacing 10 the
            // baseline is 21 below the top of the line.
            float baseline = y + (line.Size * Ascent) + (line.Size * lineSpacing / 200);
            foreach (ref var item in all[line.Start..line.End])
            {
                item.X = x;
                // Lines of other pages are marked as hidden and don't move y, so the shown page
                // starts at the anchor.
                item.Y = isShown ? baseline : float.MinValue;
                x += item.Advance;
            }

            y += isShown ? line.Height : 0;
        }
    }

    private (int First, int End, float Height) FindPage()
    {
        (int First, int End, float Height) found = (0, 0, 0);
        int wanted = Math.Max(page, 1);
        pageCount = 0;
        for (int first = 0; first < lines.Count;)
        {
            float high = 0;
            int end = first;
            // The first line is taken even if it is higher than the box, or the search would not
            // advance. Lines of 26 in a box of 60 go two to a page, as 78 is too much.
            while (end < lines.Count && (end == first || high + lines[end].Height <= height + 0.5f))
            {
                high += lines[end++].Height;
            }

            pageCount++;
            // The search goes on after the wanted page to count the rest. A number past the end
            // leaves the last page found: of three pages, page 9 shows the third.
            if (pageCount <= wanted)
            {
                found = (first, end, high);
            }

            first = end;
        }

        return found;
    }

    /// <summary>One blob for each style and face, whatever number of lines it covers.</summary>
    private void BuildRuns()
    {
        // Blobs hold native memory and belong to this layout, so the old ones are released before
        // the list is emptied.
        foreach (var run in runs)
        {
            run.Blob.Dispose();
        }

        runs.Clear();
        ReadOnlySpan<TextItem> all = CollectionsMarshal.AsSpan(items);
        for (int i = 0; i < all.Length; i++)
        {
            // A run starts at the first item of its kind; later ones were already gathered by it.
            // The search goes backwards because a like item is usually close by, and stops at one.
            if (IsDrawn(all[i]) && CountAlike(all[..i], all[i], atMost: 1) == 0)
            {
                AddRun(all[i..], CountAlike(all[i..], all[i], atMost: int.MaxValue));
            }
        }
    }

    private static int CountAlike(ReadOnlySpan<TextItem> part, in TextItem sample, int atMost)
    {
        int count = 0;
        for (int i = part.Length - 1; i >= 0 && count < atMost; i--)
        {
            count += IsAlike(part[i], sample) ? 1 : 0;
        }

        return count;
    }

    private static bool IsAlike(in TextItem item, in TextItem sample) =>
        item.Style == sample.Style && item.Substitute == sample.Substitute && IsDrawn(item);

    /// <summary>Makes the blob of all characters that look like the first.</summary>
    private void AddRun(ReadOnlySpan<TextItem> part, int count)
    {
        var style = styles[part[0].Style];
        var builder = TextPainter.Current.Builder;
        // The count must equal the number of items that the loop below accepts, since the buffer
        // has exactly that many places; both use IsAlike.
        var buffer = builder.AllocatePositionedRun((part[0].Substitute ?? style.Face).At(style.Size), count);
        var glyphs = buffer.Glyphs;
        var places = buffer.Positions;
        int at = 0;
        foreach (ref readonly var item in part)
        {
            if (IsAlike(item, part[0]))
            {
                glyphs[at] = item.Glyph;
                places[at++] = new SKPoint(item.X, item.Y);
            }
        }

        if (builder.Build() is { } blob)
        {
            runs.Add(new Run(blob, style.Size, style.Color, style.Material));
        }
    }

    /// <summary>
    /// Pictures have the character -1 and fall out here, as Draw paints them on its own.
    /// </summary>
    private static bool IsDrawn(in TextItem item) => item.Character > ' ' && !item.IsSpace && item.Y > float.MinValue;

    /// <summary>
    /// Start is the first item and End the one after the last; Width leaves out spaces at the end,
    /// though they lie within the range.
    /// </summary>
    private readonly record struct Line(int Start, int End, float Width, float Size, float Height);

    private readonly record struct Run(SKTextBlob Blob, float Size, Color? Color, Material? Material);
}
