/*
 * Turns an authored picture into an SVG that stands on its own. The constructor loads the palette
 * and the shared pieces; Compose then walks the picture through Copy, which hands each element to
 * CopyPiece or CopyPlain, and these call Copy again for what lies within. A Scope carries the
 * colours and the state of a twin down the tree, while one dictionary per picture gathers the
 * filters and shared definitions for the defs element. Pictures are composed in parallel, so
 * palette and pieces must not change after the constructor.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

/// <summary>
/// Makes a plain SVG out of an authored one: puts in the shared pieces, names of the palette become colours,
/// and "cut" makes an element a sheet of paper of its own.
/// </summary>
internal sealed partial class SvgComposer
{
    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    private const string PaperWhite = "#F6EEDC";
    /// <summary>
    /// On a use or a piece these act on the drawing; other attributes become colour names. "cut"
    /// and "rim" are listed so that they don't count as colours, but they are never copied as they
    /// stand.
    /// </summary>
    private static readonly string[] PlacingAttributes = ["transform", "opacity", "cut", "rim", "clip-path", "filter", "mask", "display"];
    /// <summary>
    /// By id, with the file each piece came from, so that a mistake inside a piece is told at its
    /// own place.
    /// </summary>
    private readonly Dictionary<string, (XElement Element, string File)> pieces = [];
    private readonly Palette palette;

    public SvgComposer(string sharedFolder)
    {
        palette = Palette.Load(Path.Combine(sharedFolder, "palette.yaml"));
        foreach (string? file in Directory.GetFiles(sharedFolder, "*.svg").Order(StringComparer.Ordinal))
        {
            // Just the outermost elements of a shared file are pieces. An id deeper down can't be
            // used from a picture.
            foreach (var piece in Load(file).Root!.Elements())
            {
                string id = piece.Attribute("id")?.Value
                    ?? throw new ArtException(file, LineOf(piece), "a shared piece needs an id");
                if (!pieces.TryAdd(id, (piece, file)))
                {
                    throw new ArtException(file, LineOf(piece), $"the piece \"{id}\" stands in {pieces[id].File} too");
                }
            }
        }
    }

    public string Compose(PictureSource picture)
    {
        var root = Load(picture.File).Root!;
        // Must come before the copying, which takes over viewBox, width and height from the root.
        if (picture.TwinRoom is { } room)
        {
            Widen(root, room);
        }

        var definitions = new Dictionary<string, XElement>();
        // The definitions fill up while the tree is copied, so the defs element can't be made
        // before this is done.
        var composed = Copy(root, new Scope(picture.File, [], 0) { IsTwin = picture.IsTwin }, definitions);
        if (definitions.Count > 0)
        {
            composed.AddFirst(new XElement(Svg + "defs", definitions.Values));
        }

        return composed.ToString(SaveOptions.DisableFormatting);
    }

    private static void Widen(XElement root, float room)
    {
        float[] box = [.. root.Attribute("viewBox")!.Value.Split(' ').Select(Parse)];
        // Room is added left and right but only above, so the lower edge stays. "0 0 100 80" with
        // a room of 10 becomes "-10 -10 120 90", which still ends at 80. The viewBox must be
        // there, as four numbers with single spaces between them.
        var (width, height) = (Number(box[2] + 2 * room), Number(box[3] + room));
        root.SetAttributeValue("viewBox", $"{Number(box[0] - room)} {Number(box[1] - room)} {width} {height}");
        root.SetAttributeValue("width", width);
        root.SetAttributeValue("height", height);
    }

    private static XDocument Load(string file)
    {
        try
        {
            // Without SetLineInfo, LineOf would give 0 for each element and the mistakes would
            // have no place.
            var document = XDocument.Load(file, LoadOptions.SetLineInfo);
            return document.Root?.Name == Svg + "svg" ? document
                : throw new ArtException(file, 1, "the outermost element must be <svg xmlns=\"http://www.w3.org/2000/svg\">");
        }
        catch (XmlException problem)
        {
            throw new ArtException(file, problem.LineNumber, problem.Message);
        }
    }

    private XElement Copy(XElement source, Scope scope, Dictionary<string, XElement> definitions)
    {
        // A use whose id is no shared piece is copied as it is, so a picture can also refer to
        // elements of its own.
        bool isPieceUse = source.Name == Svg + "use"
            && source.Attribute("href")?.Value is ['#', .. var id] && pieces.ContainsKey(id);
        var copy = isPieceUse ? CopyPiece(source, scope, definitions) : CopyPlain(source, scope, definitions);
        return source.Attribute("rim") is { } rim ? WithRim(copy, rim, scope, definitions) : copy;
    }

    /// <summary>
    /// rim="4" cuts a thing of a scene out of white paper: beneath it lies a copy whose shapes are white and drawn with
    /// a wide pen.
    /// </summary>
    private static XElement WithRim(XElement thing, XAttribute rim, Scope scope, Dictionary<string, XElement> definitions)
    {
        var (width, shadow) = ReadCut(rim, scope);
        // The dictionary only grows, so its count gives each filter of a picture a new number:
        // "rim0", then "cut1".
        string id = $"rim{definitions.Count}";
        definitions.Add(id, ShadowFilter(id, shadow));
        var outline = new XElement(thing);

        // Shades that are clipped to the sheet before them add nothing to its outline.
        outline.Descendants().Where(part => part.Attribute("clip-path") != null && part.ElementsBeforeSelf().Any()).Remove();
        // A line lies half inside its shape, where the thing on top hides it. So rim="4" needs a
        // pen of 8 to show 4 units outside.
        Whiten(outline, width * 2);
        return new XElement(Svg + "g", new XElement(Svg + "g", new XAttribute("filter", $"url(#{id})"), outline), thing);
    }

    private static void Whiten(XElement element, float pen)
    {
        if (element.Attribute("transform") is { } transform)
        {
            // The pen is made thinner by as much as the element is enlarged, so that the rim keeps
            // its width on the sheet. A pen of 8 becomes 4 under scale(2), and also under scale(4
            // 1), as the root of 4 * 1 is 2. A mirroring scale(-1 1) leaves it at 8, thanks to
            // Abs.
            foreach (Match scale in ScaleInTransform().Matches(transform.Value))
            {
                float x = Math.Abs(Parse(scale.Groups[1].Value));
                pen /= MathF.Sqrt(x * (scale.Groups[2].Success ? Math.Abs(Parse(scale.Groups[2].Value)) : x));
            }
        }

        // A filter would give the paper edges of its own, opacity would let the ground show
        // through, and dashes would tear gaps into the rim.
        foreach (string? name in new[] { "filter", "opacity", "fill-opacity", "stroke-dasharray" })
        {
            element.SetAttributeValue(name, null);
        }

        bool hasLine = element.Attribute("stroke") is { Value: not "none" };
        // A group that sets no paint is passed over; its children get their pens below.
        if (hasLine || element.Attribute("stroke-width") != null || element.Attribute("fill") != null || !element.HasElements)
        {
            // The shape's own line already reaches outwards, so the pen is added to it: a line of
            // 3 with a pen of 8 gives 11, which reaches 5.5 instead of 1.5 units out. A stroke
            // without a width counts as 1, the default of SVG.
            float own = element.Attribute("stroke-width") is { } line ? Parse(line.Value) : hasLine ? 1 : 0;
            // A fill of "none" stays, or an open line would become a white patch.
            if (element.Attribute("fill") is { Value: not "none" })
            {
                element.SetAttributeValue("fill", PaperWhite);
            }

            element.SetAttributeValue("stroke", PaperWhite);
            element.SetAttributeValue("stroke-width", Number(own + pen));
            element.SetAttributeValue("stroke-linejoin", "round");
            element.SetAttributeValue("stroke-linecap", "round");
        }

        foreach (var child in element.Elements())
        {
            // The child gets the pen as already scaled here, so nested scales add up.
            Whiten(child, pen);
        }
    }

    private XElement CopyPlain(XElement source, Scope scope, Dictionary<string, XElement> definitions)
    {
        var copy = new XElement(source.Name);
        // "cut" and "rim" mean nothing to SVG and are worked into filters instead. Namespace
        // declarations can go, since each name carries its namespace and the writer declares it
        // again.
        foreach (var attribute in source.Attributes().Where(a => !a.IsNamespaceDeclaration && a.Name != "cut" && a.Name != "rim"))
        {
            string value = Resolve(attribute.Value, scope, LineOf(source));
            if (value.StartsWith("url(#", StringComparison.Ordinal))
            {
                // "url(#glow)" gives "glow", whose shared piece must come along into the defs.
                Define(value[5..^1], scope, definitions);
            }

            copy.SetAttributeValue(attribute.Name, value);
        }

        // Comes after the attributes, so the filter of a cut replaces one that was written on the
        // element.
        SetCut(source, copy, scope, definitions);
        foreach (var node in source.Nodes())
        {
            if (node is XElement child)
            {
                copy.Add(Copy(child, scope, definitions));
            }
            else if (node is XText text)
            {
                copy.Add(new XText(text.Value));
            }
        }

        return copy;
    }

    /// <summary>
    /// Attributes of a use that place nothing are colours for the piece and all within it: blade="steel" fills its $blade,
    /// red="blue" gives everything red another dress.
    /// </summary>
    private XElement CopyPiece(XElement use, Scope scope, Dictionary<string, XElement> definitions)
    {
        string id = use.Attribute("href")!.Value[1..];
        var (piece, file) = pieces[id];
        // Pieces that contain one another would otherwise recurse until the stack overflows.
        if (scope.Depth > 20)
        {
            throw new ArtException(scope.File, LineOf(use), "the pieces contain one another");
        }

        // A copy, so that colours set for this piece don't leak to its neighbours. Three layers
        // follow, each over the one before: the names from outside, the piece's own attributes as
        // defaults, and those of the use.
        var names = new Dictionary<string, string>(scope.Names);
        foreach (var attribute in piece.Attributes().Where(a => a.Name != "id" && !PlacingAttributes.Contains(a.Name.LocalName)))
        {
            names[attribute.Name.LocalName] = Rename(attribute.Value, scope);
        }

        var group = new XElement(Svg + "g");
        foreach (var attribute in use.Attributes().Where(a => a.Name != "href" && a.Name != "cut" && a.Name != "rim"))
        {
            if (PlacingAttributes.Contains(attribute.Name.LocalName))
            {
                group.SetAttributeValue(attribute.Name, attribute.Value);
            }
            else
            {
                // The value is translated with the names outside: if red is blue there,
                // blade="red" hands on "blue". Even x and y count as names, so a piece is moved by
                // its transform.
                names[attribute.Name.LocalName] = Rename(attribute.Value, scope);
            }
        }

        SetCut(use, group, scope, definitions);
        // Within a twin, a piece without dark colours of its own keeps those of the piece around
        // it. For "hedgeking-head", DressOf asks for "hedgeking@dark" first, then for
        // "hedgeking-head@dark".
        var inner = new Scope(file, names, scope.Depth + 1)
        {
            IsTwin = scope.IsTwin,
            Original = scope.Original,
            Dress = scope.IsTwin ? DressOf(id) ?? scope.Dress : null,
        };
        // A twin with elements is drawn in place of the piece; one with attributes alone just
        // gives colours. The check of Original lets "ID@dark" use "ID" itself: it gets the
        // ordinary piece there, where it would otherwise call itself without end.
        if (scope.IsTwin && scope.Original != id && pieces.TryGetValue(id + Twins.Mark, out var twin) && twin.Element.HasElements)
        {
            (piece, file) = twin;
            inner = inner with { File = file, Original = id, Dress = null };
        }

        var target = group;
        if (piece.Attributes().Any(a => PlacingAttributes.Contains(a.Name.LocalName)))
        {
            // The piece's own placing needs a second group: on the same one, its transform would
            // overwrite that of the use instead of adding to it.
            target = new XElement(Svg + "g");
            foreach (var attribute in piece.Attributes()
                .Where(a => a.Name != "cut" && a.Name != "rim" && PlacingAttributes.Contains(a.Name.LocalName)))
            {
                target.SetAttributeValue(attribute.Name, attribute.Value);
            }

            SetCut(piece, target, inner, definitions);
            group.Add(target);
        }

        // The target stands for the group, so just its children are copied. Its colours, even a
        // fill, have become names above and are not written out.
        if (piece.Name == Svg + "g")
        {
            foreach (var child in piece.Elements())
            {
                target.Add(Copy(child, inner, definitions));
            }
        }
        else
        {
            target.Add(CopyPlain(piece, inner, definitions));
        }

        return group;
    }

    /// <summary>The attributes of "ID@dark" are the colours of all pieces of that creature. What it draws anew has its own.</summary>
    private XElement? DressOf(string id) =>
        pieces.TryGetValue(Twins.OwnerOf(id) + Twins.Mark, out var twin) || pieces.TryGetValue(id + Twins.Mark, out twin)
            ? twin.Element
            : null;

    private void Define(string id, Scope scope, Dictionary<string, XElement> definitions)
    {
        // An id that is no shared piece is left alone, as it may stand in the picture itself. A
        // shared one is defined once per picture, in the colours of the scope that asks first.
        if (definitions.ContainsKey(id) || !pieces.TryGetValue(id, out var piece))
        {
            return;
        }

        definitions[id] = CopyPlain(piece.Element, scope with { File = piece.File }, definitions);
    }

    /// <summary>
    /// cut="4": a lit upper left edge, a shade on the lower right, both 4 units wide, and a soft shadow on
    /// the paper beneath. cut="4 0" leaves the shadow out.
    /// </summary>
    private static void SetCut(XElement source, XElement target, Scope scope, Dictionary<string, XElement> definitions)
    {
        if (source.Attribute("cut") is not { } cut)
        {
            return;
        }

        var (width, shadow) = ReadCut(cut, scope);
        string id = $"cut{definitions.Count}";
        definitions.Add(id, CutFilter(id, width, shadow));
        target.SetAttributeValue("filter", $"url(#{id})");
    }

    private static (float Width, float Shadow) ReadCut(XAttribute cut, Scope scope)
    {
        // Serves "rim" as well as "cut". "4" gives a width of 4 and a shadow of 2.4, "4 0" gives 4
        // and 0; with a single number, first and last are the same.
        string[] numbers = cut.Value.Split(' ');
        return float.TryParse(numbers[0], CultureInfo.InvariantCulture, out float width)
            && float.TryParse(numbers[^1], CultureInfo.InvariantCulture, out float shadow)
            ? (width, numbers.Length == 1 ? width * 0.6f : shadow)
            : throw new ArtException(scope.File, LineOf(cut.Parent!), $"{cut.Name} takes one or two numbers");
    }

    /// <summary>
    /// SVG writes a point in its numbers whatever the culture of the machine, so reading and
    /// writing both use the invariant one.
    /// </summary>
    private static float Parse(string number) => float.Parse(number, CultureInfo.InvariantCulture);

    private static string Number(float value) => value.ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// The last result must be called "shadow", as both filters merge it under that name. A size of
    /// 2.4 falls 1.2 to the right and 2.4 down.
    /// </summary>
    private static string Shadow(string of, float size) => $"""
        <feGaussianBlur in="{of}" stdDeviation="{Number(size)}" result="soft"/>
        <feOffset in="soft" dx="{Number(size * 0.5f)}" dy="{Number(size)}" result="fallen"/>
        <feFlood flood-color="#1E1638" flood-opacity="0.42" result="night"/>
        <feComposite in="night" in2="fallen" operator="in" result="shadow"/>
        """;

    /// <summary>
    /// The merge always asks for "shadow", so even rim="4 0" keeps one of size 0.1. The area
    /// reaches 15% beyond the shape on each side, since a filter cuts off what falls outside its
    /// area.
    /// </summary>
    private static XElement ShadowFilter(string id, float size) => XElement.Parse($"""
        <filter xmlns="{Svg}" id="{id}" x="-15%" y="-15%" width="130%" height="130%" color-interpolation-filters="sRGB">
          {Shadow("SourceAlpha", Math.Max(size, 0.1f))}
          <feMerge><feMergeNode in="shadow"/><feMergeNode in="SourceGraphic"/></feMerge>
        </filter>
        """);

    private static XElement CutFilter(string id, float width, float shadow)
    {
        // Without a shadow its merge node must go too, as it would name a result that isn't there.
        string shade = shadow <= 0 ? "" : Shadow("SourceAlpha", shadow);
        // Each edge is what the shape keeps when a shifted copy of it is taken away. For a width
        // of 4 the copy moves 4 left and 2.8 up, which bares the lower right for the shade;
        // another moves 1.8 right and 1.6 down, which bares the upper left for the light. The
        // merge paints from the bottom up: shadow, picture, shade, light.
        return XElement.Parse($"""
            <filter xmlns="{Svg}" id="{id}" x="-25%" y="-25%" width="150%" height="150%" color-interpolation-filters="sRGB">
              {shade}
              <feOffset in="SourceAlpha" dx="{Number(-width)}" dy="{Number(width * -0.7f)}" result="toLight"/>
              <feComposite in="SourceAlpha" in2="toLight" operator="out" result="lower"/>
              <feFlood flood-color="#2A1E4E" flood-opacity="0.2" result="dusk"/>
              <feComposite in="dusk" in2="lower" operator="in" result="dark"/>
              <feOffset in="SourceAlpha" dx="{Number(width * 0.45f)}" dy="{Number(width * 0.4f)}" result="toShade"/>
              <feComposite in="SourceAlpha" in2="toShade" operator="out" result="upper"/>
              <feFlood flood-color="#FFF3D2" flood-opacity="0.3" result="lantern"/>
              <feComposite in="lantern" in2="upper" operator="in" result="light"/>
              <feMerge>
                {(shade.Length > 0 ? "<feMergeNode in=\"shadow\"/>" : "")}
                <feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="light"/>
              </feMerge>
            </filter>
            """);
    }

    private string Resolve(string value, Scope scope, int line) => !value.Contains('$') ? value
        : NameInValue().Replace(value, match =>
        {
            // A twin may wear another colour for a name as it is written, or for what the piece was handed under that name.
            string written = match.Groups[1].Value;
            // For "$blade-dark" with blade handed in as red, and a dress with red="plum": the
            // dress has no blade, the names give "red-dark", and the dress turns that into
            // "plum-dark".
            string name = Exchange(written, Worn)
                ?? (Exchange(written, scope.Names.GetValueOrDefault) is { } given ? Exchange(given, Worn) ?? given : written);
            // "none" is no colour of the palette but passes through, so a use can switch off a
            // fill or a line.
            return name == "none" ? "none"
                : palette.TryFind(name, out var colour) ? $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}"
                : throw new ArtException(scope.File, line, $"no colour is called \"{name}\"");

            string? Worn(string colour) => scope.Dress?.Attribute(colour)?.Value;
        });

    /// <summary>"main-dark" with another colour for "main"; none where there is no other.</summary>
    private static string? Exchange(string name, Func<string, string?> other)
    {
        // Only what stands before the first dash is looked up, so a name to be exchanged must have
        // no dash itself.
        string first = name.Split('-', 2)[0];
        return other(first) is { } found ? found + name[first.Length..] : null;
    }

    /// <summary>What a colour handed on is called outside: "main-dark" or "$main-dark" where main is red gives "red-dark".</summary>
    private static string Rename(string value, Scope scope) =>
        Exchange(value.TrimStart('$'), scope.Names.GetValueOrDefault) ?? value.TrimStart('$');

    private static int LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;

    [GeneratedRegex(@"\$([A-Za-z#][A-Za-z0-9-]*)")]
    private static partial Regex NameInValue();

    /// <summary>
    /// The second factor may be missing; Whiten then takes the first for both directions. A scale
    /// hidden in a matrix() is not found.
    /// </summary>
    [GeneratedRegex(@"scale\(\s*([-.\d]+)(?:[\s,]+([-.\d]+))?")]
    private static partial Regex ScaleInTransform();

    /// <summary>Where a name is looked up first: the colours handed to the piece being copied.</summary>
    private sealed record Scope(string File, Dictionary<string, string> Names, int Depth)
    {
        /// <summary>
        /// Must be handed on at each piece, or what lies within would fall back to its ordinary
        /// look.
        /// </summary>
        public bool IsTwin { get; init; }

        /// <summary>The piece that a twin draws anew: within it, that name means the ordinary one.</summary>
        public string? Original { get; init; }

        /// <summary>Its attributes are the colours that a twin wears instead.</summary>
        public XElement? Dress { get; init; }
    }
}
