/*
 * Builds a FigurePlan, or just a list of clips, from XML text. ReadFigure takes parts first, then
 * the points that name them, then clips from the common file, from the file in "moves" and from
 * the figure itself. Part numbers the joints as it goes, and Clip looks up its models among the
 * clips read so far, so both may only refer to what stands above. These two tables last as long as
 * the reader, which is therefore meant for one text. Mistakes found here go through Wrong, which
 * puts file and line in front.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

/// <summary>Reads the files of content/Figures. How they are written stands at the top of content/Figures/Common.xml.</summary>
internal sealed class FigureReader(string name, string file, Func<string, IReadOnlyList<FigureClip>?> clipFiles, string look = "")
{
    /// <summary>
    /// Joint numbers by part name, in the order of reading; 0 is the whole figure.
    /// </summary>
    private readonly Dictionary<string, int> joints = new(StringComparer.Ordinal) { [FigurePlan.WholeJoint] = 0 };
    /// <summary>
    /// Clips that "like" can name. A later clip takes the place of an earlier one with the same
    /// name.
    /// </summary>
    private readonly Dictionary<string, FigureClip> known = new(StringComparer.Ordinal);

    /// <summary>Reads a figure; a mistake is a <see cref="FormatException"/> that begins with file and line.</summary>
    public FigurePlan ReadFigure(string text)
    {
        var root = Parse(text);
        var parts = new List<FigurePart>();
        var points = new List<FigurePoint>();
        string set = (string?)root.Attribute("set") ?? name;
        if ((string?)root.Attribute("sprite") is { } only)
        {
            // A "sprite" on the root makes a part called "body" as joint 1, ahead of the part
            // elements; another part of that name is then refused.
            parts.Add(Part(root, "body", set, only));
        }

        foreach (var element in root.Elements("part"))
        {
            string part = Need(element, "name");
            parts.Add(Part(element, part, set, (string?)element.Attribute("sprite") ?? part));
        }

        // Points come after all parts because Joint only finds names already numbered.
        foreach (var element in root.Elements("point"))
        {
            points.Add(new FigurePoint(Need(element, "name"), Joint(element, "on"), Vector(element, "at", default)));
        }

        // A foot of NaN means none was given; Figure then takes the middle of the lower edge of
        // its box.
        var plan = new FigurePlan(name, [.. parts], [.. points])
        {
            Foot = Vector(root, "foot", new Vector2(float.NaN)),
            Lift = Number(root, "lift", 0),
            Scale = Number(root, "scale", 1),
            FacesLeft = (string?)root.Attribute("faces") == "left",
        };
        // The order decides who wins: plan.Add replaces clips by name, so "moves" overrides the
        // common clips and the figure's own override both.
        TakeCommon(plan);
        if ((string?)root.Attribute("moves") is { } moves)
        {
            foreach (var clip in clipFiles(moves) ?? throw Wrong(root, $"There are no movements \"{moves}\"."))
            {
                known[clip.Name] = clip;
                plan.Add(clip);
            }
        }

        foreach (var clip in Clips(root))
        {
            plan.Add(clip);
        }

        return plan;
    }

    public List<FigureClip> ReadClips(string text)
    {
        // Without a plan the common clips only serve as models for "like"; the list returned holds
        // just the clips of this text.
        TakeCommon(null);
        return Clips(Parse(text));
    }

    private void TakeCommon(FigurePlan? plan)
    {
        // A missing common file is passed over, unlike one named by "moves".
        foreach (var clip in clipFiles(Figures.CommonFile) ?? [])
        {
            known[clip.Name] = clip;
            plan?.Add(clip);
        }
    }

    private static (string Set, string Sprite) Split(string set, string sprite)
    {
        // A path before the last slash replaces the set: "a/b/c" gives set "a/b" and sprite "c".
        int slash = sprite.LastIndexOf('/');
        return slash < 0 ? (set, sprite) : (sprite[..slash], sprite[(slash + 1)..]);
    }

    private FigurePart Part(XElement element, string part, string ownSet, string ownSprite)
    {
        (string set, string sprite) = Split(ownSet, ownSprite);
        Vector2 room = default;
        if (look.Length > 0
            && SpriteSets.Current.Find(set, sprite) is { } usual
            && SpriteSets.Current.Find(set, look + sprite) is { } other)
        {
            // Half of the extra width lies on either side, all extra height on top: 120 by 230
            // instead of 100 by 200 gives a room of 10 and 30. Figure takes this off again, so its
            // box keeps the usual size.
            room = new Vector2((other.Width - usual.Width) / 2, other.Height - usual.Height);
            sprite = other.Name;
        }

        var made = new FigurePart
        {
            Name = part,
            Parent = element.Name == "part" ? Joint(element, "parent") : 0,
            Joint = Vector(element, "joint", new Vector2(float.NaN)),
            Corner = Vector(element, "from", default),
            Room = room,
            Set = set,
            Sprite = sprite,
            Order = (int)Number(element, "order", 0),
            IsHidden = (string?)element.Attribute("hidden") == "true",
        };
        // The count is the next free number, one more than the part's place in the list, as
        // FigurePlan numbers them too. Adding the name only after the parent was looked up keeps
        // parents ahead of their children, which Figure.MoveJoints needs in its single pass.
        if (!joints.TryAdd(part, joints.Count))
        {
            throw Wrong(element, $"There are two parts \"{part}\".");
        }

        return made;
    }

    private int Joint(XElement element, string attribute)
    {
        string joint = (string?)element.Attribute(attribute) ?? FigurePlan.WholeJoint;
        return joints.TryGetValue(joint, out int index) ? index : throw Wrong(element, $"There is no part \"{joint}\" above.");
    }

    private List<FigureClip> Clips(XElement root)
    {
        var clips = new List<FigureClip>();
        foreach (var element in root.Elements("clip"))
        {
            try
            {
                var clip = Clip(element);
                known[clip.Name] = clip;
                clips.Add(clip);
            }
            catch (FormatException problem) when (!problem.Message.StartsWith(file, StringComparison.Ordinal))
            {
                // Only a message without a place gets here and is given the clip's line; those
                // from Wrong already begin with the file and pass through.
                throw Wrong(element, problem.Message);
            }
        }

        return clips;
    }

    private FigureClip Clip(XElement element)
    {
        string clipName = Need(element, "name");
        FigureClip? like = null;
        if ((string?)element.Attribute("like") is { } model && !known.TryGetValue(model, out like))
        {
            throw Wrong(element, $"There is no clip \"{model}\" above.");
        }

        // Starts from a copy of the model's tracks, so changes leave the model as it is.
        var tracks = new List<ClipTrack>(like?.Tracks ?? []);
        var events = new List<ClipEvent>();
        float length = like?.Length ?? 0;
        foreach (var child in element.Elements())
        {
            if (child.Name == "event")
            {
                events.Add(new ClipEvent(Number(child, "at", 0), Need(child, "call"), (string?)child.Attribute("with"), IsSound: false));
            }
            else if (child.Name == "sound")
            {
                events.Add(new ClipEvent(Number(child, "at", 0), Need(child, "name"), null, IsSound: true));
            }
            else
            {
                foreach (var attribute in child.Attributes())
                {
                    if (!Enum.TryParse(attribute.Name.LocalName, ignoreCase: true, out JointPose.Channel channel))
                    {
                        throw Wrong(child, $"\"{attribute.Name}\" is none of {string.Join(", ", Enum.GetNames<JointPose.Channel>())}.");
                    }

                    // The element's name is the joint and is not checked here; FigurePlan.Add
                    // marks unknown joints, and Pose skips them.
                    string joint = child.Name.LocalName;
                    // A new track replaces the model's for the same joint and channel; the others
                    // stay.
                    tracks.RemoveAll(track => track.Joint == joint && track.Channel == channel);
                    try
                    {
                        tracks.Add(ClipTrack.Parse(joint, channel, attribute.Value));
                    }
                    catch (FormatException problem)
                    {
                        throw Wrong(child, problem.Message);
                    }

                    // Tracks can only lengthen the clip: with a model of 0.5 seconds, a track
                    // ending at 0.35 leaves 0.5 and one ending at 0.8 makes it 0.8. A "length"
                    // attribute overrules this.
                    length = MathF.Max(length, tracks[^1].End);
                }
            }
        }

        events.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        // What the element leaves out comes from the model. Events are not merged: a single one of
        // its own drops all of the model's.
        return new FigureClip(
            clipName,
            Number(element, "length", length),
            (string?)element.Attribute("end") is { } end ? Enum.Parse<ClipEnd>(end, ignoreCase: true) : like?.End ?? ClipEnd.Rest,
            (string?)element.Attribute("while") ?? like?.While,
            [.. tracks],
            events.Count > 0 || like is null ? [.. events] : [.. like.Events]);
    }

    private XElement Parse(string text)
    {
        try
        {
            // Without SetLineInfo the elements would carry no line numbers for Wrong to report.
            return XElement.Parse(text, LoadOptions.SetLineInfo);
        }
        catch (XmlException problem)
        {
            throw new FormatException($"{file}:{problem.LineNumber}: error: {problem.Message}", problem);
        }
    }

    private string Need(XElement element, string attribute) =>
        (string?)element.Attribute(attribute) ?? throw Wrong(element, $"<{element.Name}> needs the attribute \"{attribute}\".");

    /// <summary>
    /// The fallback is for a missing attribute only; unreadable text is a mistake. The invariant
    /// culture keeps the decimal point the same on every machine.
    /// </summary>
    private float Number(XElement element, string attribute, float otherwise) =>
        (string?)element.Attribute(attribute) is not { } text ? otherwise
        : float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) ? value
        : throw Wrong(element, $"\"{text}\" is no number.");

    private Vector2 Vector(XElement element, string attribute, Vector2 otherwise)
    {
        if ((string?)element.Attribute(attribute) is not { } text)
        {
            return otherwise;
        }

        Span<float> parts = stackalloc float[2];
        return Edges.ReadNumbers(text, parts) == 2
            ? new Vector2(parts[0], parts[1])
            : throw Wrong(element, $"\"{text}\" must be two numbers.");
    }

    /// <summary>
    /// Returns the exception for the caller to throw, so it fits into expressions. Clips relies on
    /// the message beginning with the file.
    /// </summary>
    private FormatException Wrong(XElement element, string problem) =>
        new($"{file}:{((IXmlLineInfo)element).LineNumber}: error: {problem}");
}
