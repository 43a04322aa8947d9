/*
 * Turns the XML text of a film into a fixed description that a player can pose at any time. Read
 * parses the text, hands each child element to ReadPart and sorts the results into one camera and
 * a list of parts. The constructor is private, so a film comes only from Read and is complete.
 * FilmPlayer then builds one object for each part and asks the parts for their pose by time.
 * Mistakes in the text leave Read as FormatException, which FilmPlayer.Load catches and logs.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

/// <summary>
/// A picture story: pictures, figures and texts that move through a frame. Written as
/// <c>&lt;film length="12" size="640 360" back="#2B2D55"&gt;</c>
/// with <c>picture</c>, <c>figure</c> and <c>text</c> inside, the later ones in front, and one <c>camera</c>. Ways are written as in
/// figures ("time:value ease"), in units from the middle of the frame, y up; the camera's "tall" is its zoom.
/// </summary>
public sealed class Film
{
    private Film(float length, (int Width, int Height) size, Color back, FilmPart camera, FilmPart[] parts)
    {
        Length = length;
        Size = size;
        Back = back;
        Camera = camera;
        Parts = parts;
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>
    /// Becomes the pixel size of the player's picture, and at 100 units to one of space also the
    /// height that its camera sees: 360 gives 3.6 at zoom 1.
    /// </summary>
    public (int Width, int Height) Size { get; }

    internal Color Back { get; }

    /// <summary>
    /// Never null: Read puts in a camera without tracks when the film names none.
    /// </summary>
    internal FilmPart Camera { get; }

    /// <summary>
    /// In the order written. The player uses the index as drawing order, so sorting this would
    /// change what covers what.
    /// </summary>
    internal FilmPart[] Parts { get; }

    /// <summary>Reads a film; a mistake is a <see cref="FormatException"/> that begins with file and line.</summary>
    public static Film Read(string file, string text)
    {
        XElement root;
        try
        {
            // Without SetLineInfo the elements carry no line numbers, and the messages below could
            // not say where a mistake is.
            root = XElement.Parse(text, LoadOptions.SetLineInfo);
        }
        catch (XmlException problem)
        {
            throw new FormatException($"{file}:{problem.LineNumber}: error: {problem.Message}", problem);
        }

        // Follows the element being read, so that the catch below can name its line.
        var at = root;
        try
        {
            FilmPart? camera = null;
            var parts = new List<FilmPart>();
            foreach (var element in root.Elements())
            {
                at = element;
                var part = ReadPart(element);
                if (part.Kind == "camera")
                {
                    // A later camera replaces an earlier one.
                    camera = part;
                }
                else
                {
                    parts.Add(part);
                }
            }

            // The attributes of the film itself come next, so their mistakes must point to the
            // root and not to the last child.
            at = root;
            Span<float> size = [640, 360];
            Edges.ReadNumbers((string?)root.Attribute("size") ?? "640 360", size);
            float length = Number((string?)root.Attribute("length") ?? throw new FormatException("A film needs a length."));
            // Fractions of the size are cut off: 640.9 becomes 640. A camera without tracks stays
            // at JointPose.Rest, which is the middle of the frame at zoom 1.
            return new Film(
                length,
                ((int)size[0], (int)size[1]),
                Color.Parse((string?)root.Attribute("back") ?? "#F6EEDC"),
                camera ?? new FilmPart { Kind = "camera", Content = "", States = [], Tracks = [] },
                [.. parts]);
        }
        catch (FormatException problem)
        {
            throw new FormatException($"{file}:{((IXmlLineInfo)at).LineNumber}: error: {problem.Message}", problem);
        }
    }

    private static FilmPart ReadPart(XElement element)
    {
        string kind = element.Name.LocalName;
        // The attribute that holds the content differs by kind, so "sprite" on a text is refused
        // below as unknown.
        string source = kind switch
        {
            "picture" => "sprite",
            "figure" => "plan",
            "text" => "text",
            "camera" => "",
            _ => throw new FormatException($"A film shows no \"{kind}\": write picture, figure, text or camera."),
        };
        string content = "";
        float size = 1;
        string? color = null;
        float shadow = 0;
        float from = 0;
        // Without "until" a part stays to the end of the film.
        float until = float.PositiveInfinity;
        var states = new List<(float Time, string State)>();
        var tracks = new List<ClipTrack>();
        foreach (var attribute in element.Attributes())
        {
            string name = attribute.Name.LocalName;
            if (name == source)
            {
                content = attribute.Value;
            }
            else if (name == "size")
            {
                size = Number(attribute.Value);
            }
            else if (name == "color")
            {
                color = attribute.Value;
            }
            else if (name == "shadow")
            {
                shadow = Number(attribute.Value);
            }
            else if (name == "from")
            {
                from = Number(attribute.Value);
            }
            else if (name == "until")
            {
                until = Number(attribute.Value);
            }
            else if (name == "play")
            {
                foreach (string word in attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                {
                    int colon = word.IndexOf(':', StringComparison.Ordinal);
                    // A word without a colon starts at 0: "idle 2.5:walk" gives (0, idle) and
                    // (2.5, walk). The order written is kept and matters, since the player takes
                    // the last fitting state in the list, not the one with the latest time.
                    states.Add((colon < 0 ? 0 : Number(word[..colon]), word[(colon + 1)..]));
                }
            }
            else if (Enum.TryParse(name, ignoreCase: true, out JointPose.Channel channel))
            {
                // A plain value becomes a way with a single key at time 0: "5" is read as "0:5".
                string way = attribute.Value.Contains(':', StringComparison.Ordinal) ? attribute.Value : "0:" + attribute.Value;
                tracks.Add(ClipTrack.Parse(kind, channel, way));
            }
            else
            {
                throw new FormatException($"A {kind} has no \"{name}\".");
            }
        }

        return new FilmPart
        {
            Kind = kind,
            Content = content,
            Size = size,
            Color = color,
            Shadow = shadow,
            From = from,
            Until = until,
            States = states,
            Tracks = tracks,
        };
    }

    /// <summary>
    /// Reads with the invariant culture, so "2.5" means the same under every system language.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : throw new FormatException($"\"{text}\" is no number.");
}
