namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;

/// <summary>
/// Plays a text file of taps, drags, keys and waits, one command a line: for tests of whole screens and for tours with
/// pictures. It uses the pointer like a player does, so what is hidden, missing or covered cannot be tapped.
/// <code>
/// tap UIMainMenu/BtnStart      press and release on an object
/// any Monster                  the same on one of the many of a name that are in sight, another one each time
/// drag Card3 Monster           press on one, release on the other; also: drag Map -200 0 (pixels)
/// hold Boss 2                  keep pressed for so many seconds
/// point Card3                  move the pointer onto an object; also: point 0 200 (pixels further)
/// button down                  press or let go where the pointer is: down, up
/// wheel List -3                turn the wheel over an object
/// key Escape                   press a key
/// type 你好                     type a text
/// wait 1.5                     let game time pass
/// until UIBattle 20            wait until an object is there, at most so many seconds (10)
/// gone UILoading 20            the other way round
/// repeat UIFail 40             play the lines up to "again" over and over until an object is there, at most so often;
/// again                        in between, what is missing or covered is passed over
/// while MyTurn 3               the same as long as an object is there; one may stand inside the other
/// monkey 600 7                 click, drag and press keys at random for so many seconds, from a seed; a dead end fails
/// shot battle.png              save a picture
/// </code>
/// </summary>
public sealed class InputScript
{
    private readonly IEnumerator<Func<bool>> steps;
    private readonly GameLoop loop = GameLoop.Current;
    private readonly Input input = Input.Current;
    private readonly Action<string> shoot;
    private Func<bool>? wait;
    private uint picks;

    public InputScript(string text, Action<string> shoot)
    {
        this.shoot = shoot;
        steps = Play(text.Split('\n'));
    }

    public bool IsDone { get; private set; }

    /// <summary>What went wrong, with the line; none when all went well.</summary>
    public string? Failure { get; private set; }

    /// <summary>Does what is due; called by the host before every frame.</summary>
    public void Step()
    {
        while (!IsDone && (wait is null || wait()))
        {
            try
            {
                IsDone = !steps.MoveNext();
                wait = IsDone ? null : steps.Current;
            }
            catch (FormatException failure)
            {
                Failure = failure.Message;
                IsDone = true;
            }
        }
    }

    /// <summary>
    /// The shown object of a name, below others where names are given: "UIMainMenu/BtnStart". Copies are found without their "(Clone)".
    /// </summary>
    public static SceneObject? Find(string path)
    {
        var loop = GameLoop.Current;
        string[] names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        foreach (var scene in (ReadOnlySpan<Scene>)[loop.Scenes.Active, loop.Scenes.Kept])
        {
            // The newest comes first: a window lies over those opened before it.
            for (int i = scene.Objects.Count - 1; i >= 0; i--)
            {
                if (Find(scene.Objects[i], names) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    /// <summary>The middle of an object in the world.</summary>
    public static Vector3 MiddleOf(SceneObject target) =>
        target.ToWorld(target.Rect is { } rect
            ? new Vector3((rect.Min + rect.Max) / 2, 0)
            : target.Get<TouchArea>()?.Center ?? Vector3.Zero);

    /// <summary>The middle of an object on the screen; none when no camera sees it.</summary>
    public static Vector2? PlaceOf(SceneObject target)
    {
        var camera = Picking.CameraOf(target);
        var cameras = Renderer.Current.Cameras;
        for (int i = cameras.Count - 1; i >= 0 && camera is null; i--)
        {
            camera = cameras[i].Target is null && cameras[i].Sees(target.Layer) ? cameras[i] : null;
        }

        if (camera is null)
        {
            return null;
        }

        var point = camera.WorldToScreen(MiddleOf(target));
        return new Vector2(point.X, point.Y);
    }

    /// <summary>The first shown object, from the front, that lies somewhere below the names before its own.</summary>
    private static SceneObject? Find(SceneObject at, ReadOnlySpan<string> names)
    {
        if (!at.IsActive)
        {
            return null;
        }

        if (Matches(at, names[0]))
        {
            if (names.Length == 1)
            {
                return at;
            }

            if (FindBelow(at, names[1..]) is { } found)
            {
                return found;
            }
        }

        return FindBelow(at, names);
    }

    private static SceneObject? FindBelow(SceneObject at, ReadOnlySpan<string> names)
    {
        for (int i = at.ChildCount - 1; i >= 0; i--)
        {
            if (Find(at.Child(i), names) is { } below)
            {
                return below;
            }
        }

        return null;
    }

    private static bool Matches(SceneObject candidate, string name) =>
        candidate.Name == name
        || (candidate.Name.Length == name.Length + 7
            && candidate.Name.StartsWith(name, StringComparison.Ordinal)
            && candidate.Name.EndsWith("(Clone)", StringComparison.Ordinal));

    private static bool TryStep(IEnumerator<Func<bool>> command)
    {
        try
        {
            return command.MoveNext();
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>The last line of the command that begins at a line: that line itself, or the "again" that closes it.</summary>
    private static int EndOf(string[] lines, int first)
    {
        for (int i = first, depth = 0; i < lines.Length; i++)
        {
            depth += lines[i].Trim().Split(' ')[0] switch { "repeat" or "while" => 1, "again" => -1, _ => 0 };
            if (depth <= 0)
            {
                return i;
            }
        }

        return first;
    }

    private IEnumerable<Func<bool>> Repeat(string[] lines, Func<bool> goesOn, int times)
    {
        for (int round = 0; round < times && goesOn(); round++)
        {
            for (int i = 0; i < lines.Length && goesOn(); i = EndOf(lines, i) + 1)
            {
                using var command = Play(lines[i..(EndOf(lines, i) + 1)]);
                while (TryStep(command))
                {
                    yield return command.Current;
                }
            }
        }
    }

    private IEnumerator<Func<bool>> Play(string[] lines)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#')
            {
                continue;
            }

            string where = $"line {i + 1}: {line}";
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            string rest = line[words[0].Length..].Trim();
            if (words.Length < (words[0] == "drag" ? 3 : 2))
            {
                throw new FormatException($"{where}: something is missing");
            }

            switch (words[0])
            {
                case "repeat" or "while" when EndOf(lines, i) is var last && last > i:
                    bool isGoal = words[0] == "repeat";
                    foreach (var wait in Repeat(lines[(i + 1)..last], () => Find(words[1]) is null == isGoal, (int)Number(words, 2, where)))
                    {
                        yield return wait;
                    }

                    i = !isGoal || Find(words[1]) is not null ? last : throw new FormatException($"{where}: it never came");
                    break;
                case "tap":
                case "any":
                    input.MovePointer(words[0] == "tap" ? Aim(rest, where) : AimAtAny(rest, where));
                    input.PressPointer();
                    yield return Frames(2);
                    input.ReleasePointer();
                    yield return Frames(2);
                    break;
                case "hold":
                    input.MovePointer(Aim(words[1], where));
                    input.PressPointer();
                    yield return Seconds(Number(words, 2, where));
                    input.ReleasePointer();
                    yield return Frames(2);
                    break;
                case "drag":
                    var from = Aim(words[1], where);
                    var to = words.Length > 3
                        ? from + new Vector2(Number(words, 2, where), Number(words, 3, where))
                        : Place(words[2], where);
                    input.MovePointer(from);
                    input.PressPointer();
                    yield return Frames(1);
                    for (int step = 1; step <= 12; step++)
                    {
                        input.MovePointer(Vector2.Lerp(from, to, step / 12f));
                        yield return Frames(1);
                    }

                    input.ReleasePointer();
                    yield return Frames(2);
                    break;
                case "point":
                    input.MovePointer(words.Length > 2
                        ? input.Pointer.Position + new Vector2(Number(words, 1, where), Number(words, 2, where))
                        : Aim(rest, where));
                    yield return Frames(1);
                    break;
                case "button" when rest == "down":
                    input.PressPointer();
                    yield return Frames(1);
                    break;
                case "button" when rest == "up":
                    input.ReleasePointer();
                    yield return Frames(1);
                    break;
                case "wheel":
                    input.MovePointer(Aim(words[1], where));
                    input.TurnWheel(Number(words, 2, where));
                    yield return Frames(1);
                    break;
                case "key" when Enum.TryParse(rest, ignoreCase: true, out Key key):
                    input.PressKey(key);
                    yield return Frames(1);
                    input.ReleaseKey(key);
                    yield return Frames(1);
                    break;
                case "type":
                    input.Type(rest);
                    yield return Frames(1);
                    break;
                case "wait":
                    yield return Seconds(Number(words, 1, where));
                    break;
                case "until":
                case "gone":
                    bool isWanted = words[0] == "until";
                    double end = loop.Clock.UnscaledNow + (words.Length > 2 ? Number(words, 2, where) : 10);
                    yield return () => Find(words[1]) is not null == isWanted || loop.Clock.UnscaledNow > end;
                    if (Find(words[1]) is not null != isWanted)
                    {
                        throw new FormatException($"{where}: waited in vain");
                    }

                    break;
                case "monkey":
                    foreach (int frames in new Monkey((int)Number(words, 2, where)).Play(Number(words, 1, where), where))
                    {
                        yield return Frames(frames);
                    }

                    break;
                case "shot":
                    shoot(rest);
                    break;
                default:
                    throw new FormatException($"{where}: unknown command");
            }
        }
    }

    private static float Number(string[] words, int index, string where) =>
        index < words.Length && float.TryParse(words[index], NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : throw new FormatException($"{where}: a number is missing");

    private static Vector2 Place(string path, string where)
    {
        var target = Find(path) ?? throw new FormatException($"{where}: there is no \"{path}\"");
        return PlaceOf(target) ?? throw new FormatException($"{where}: no camera sees \"{path}\"");
    }

    /// <summary>The place of an object, which must not be covered by another.</summary>
    private static Vector2 Aim(string path, string where)
    {
        var place = Place(path, where);
        var target = Find(path)!;
        var hit = Picking.Current.Find(place).Object;
        if (hit is null || !(IsWithin(hit, target) || IsWithin(target, hit)))
        {
            throw new FormatException($"{where}: \"{path}\" is {(hit is null ? "out of reach" : "covered by " + hit.FullPath)}");
        }

        return place;
    }

    /// <summary>Things that stand on something, like figures on a field, are tapped through what they stand on.</summary>
    private Vector2 AimAtAny(string name, string where)
    {
        var places = new List<Vector2>();
        foreach (var root in loop.Scenes.Active.Objects)
        {
            Gather(root);
        }

        // Steps of the golden ratio spread evenly and never fall into a circle.
        return places.Count > 0
            ? places[(int)(++picks * 0.618034 % 1 * places.Count)]
            : throw new FormatException($"{where}: no \"{name}\" is in sight");

        void Gather(SceneObject at)
        {
            if (at.IsActive && Matches(at, name)
                && PlaceOf(at) is { X: > 0, Y: > 0 } place
                && place.X < Screen.Current.Width && place.Y < Screen.Current.Height
                && Picking.Current.Find(place) is { Object: { } hit } found && (!found.IsInterface || IsWithin(hit, at)))
            {
                places.Add(place);
            }

            for (int i = 0; at.IsActive && i < at.ChildCount; i++)
            {
                Gather(at.Child(i));
            }
        }
    }

    /// <summary>Whether an object is another one, or lies below it.</summary>
    public static bool IsWithin(SceneObject candidate, SceneObject above)
    {
        for (var at = candidate; at is not null; at = at.Parent)
        {
            if (at == above)
            {
                return true;
            }
        }

        return false;
    }

    private Func<bool> Frames(int count)
    {
        int due = loop.Clock.FrameCount + count;
        return () => loop.Clock.FrameCount >= due;
    }

    private Func<bool> Seconds(float seconds)
    {
        double due = loop.Clock.UnscaledNow + seconds;
        return () => loop.Clock.UnscaledNow >= due;
    }
}
