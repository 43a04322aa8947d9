/*
 * Plays random pointer and key input, paced by the frame counts its iterators yield. Each round
 * lists what can be hit now, gives up if that has stayed the same too long, then picks a target,
 * makes one move on it and pauses. The moves are lazy iterators, so a press and its release happen
 * only as the caller steps through them. The random source, the tries per kind and the last sight
 * are shared by all rounds of one instance.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

/// <summary>
/// Clicks, drags and presses keys at random, the same for the same seed: the line <c>monkey SECONDS SEED</c> of an
/// <see cref="InputScript"/>. It mostly aims at what answers the pointer, and prefers what it has seldom tried.
/// </summary>
internal sealed class Monkey(int seed)
{
    /// <summary>So many seconds without any change in what can be reached are a dead end.</summary>
    private const int Patience = 120;

    private const string Letters = "a7 纸<b>{0}%\\";

    /// <summary>
    /// All draws come from here in order, so adding, dropping or moving one changes the rest of a
    /// run for the same seed.
    /// </summary>
    private readonly Random chance = new(seed);
    private readonly Input input = Input.Current;
    private readonly GameClock clock = GameLoop.Current.Clock;
    private readonly Dictionary<string, int> tries = [];
    /// <summary>
    /// An empty reach also sums to 0, so if nothing is reachable from the start, the wait counts
    /// from construction.
    /// </summary>
    private (int Things, double Since) sight = (0, GameLoop.Current.Clock.UnscaledNow);

    private Vector2 Anywhere => new(chance.Next(Screen.Current.Width), chance.Next(Screen.Current.Height));

    /// <summary>Yields the frames to wait between its moves; a dead end is a <see cref="FormatException"/>.</summary>
    public IEnumerable<int> Play(float seconds, string where)
    {
        var host = Host.Current;
        host?.IgnoresQuit = true;
        try
        {
            // The end is checked only between rounds: a move under way and its pause are still
            // played out.
            for (double end = clock.UnscaledNow + seconds; clock.UnscaledNow < end;)
            {
                var reach = Reach();
                CheckForDeadEnd(reach.ConvertAll(static one => one.Thing), where);
                foreach (int frames in Move(reach.Count == 0 || chance.Next(8) == 0 ? Anywhere : Choose(reach)))
                {
                    yield return frames;
                }

                // Bursts hit what is still coming or going; pauses let it arrive.
                yield return chance.Next(3) == 0 ? 1 : chance.Next(2, 50);
            }
        }
        finally
        {
            host?.IgnoresQuit = false;
        }
    }

    /// <summary>Cell3_4 and Cell5_1 are one kind, or a hundred cells would drown the one button beside them.</summary>
    private static string KindOf(SceneObject thing) =>
        string.Concat($"{thing.Parent?.Name}/{thing.Name}".Where(static sign => !char.IsAsciiDigit(sign)));

    /// <summary>
    /// Climbs from the object hit to the nearest one with a switched-on part that answers the
    /// pointer; null if there is none.
    /// </summary>
    private static SceneObject? Answering(SceneObject? hit)
    {
        while (hit is not null
            && !hit.Components.Any(static part => part.IsOn && part is IPointerClick or IPointerDown or IDrag or IClickable or TouchArea))
        {
            hit = hit.Parent;
        }

        return hit;
    }

    private static List<(SceneObject Thing, Vector2 Place)> Reach()
    {
        var found = new List<(SceneObject, Vector2)>();
        var tried = new HashSet<SceneObject>();
        foreach (var part in Picking.Current.Touchable)
        {
            // A thing counts only if its place is on the screen and picking there leads back to
            // it, which leaves out what is covered. The first part that leads to a thing decides
            // for it.
            if (Answering(part) is { } thing && tried.Add(thing) && InputScript.PlaceOf(part) is { X: >= 0, Y: >= 0 } place
                && place.X < Screen.Current.Width && place.Y < Screen.Current.Height
                && Answering(Picking.Current.Find(place).Object) == thing)
            {
                found.Add((thing, place));
            }
        }

        return found;
    }

    private void CheckForDeadEnd(List<SceneObject> reach, string where)
    {
        // XOR ignores the order of the list, so only a change in which things are there restarts
        // the wait.
        int things = reach.Aggregate(0, static (sum, thing) => sum ^ thing.GetHashCode());
        if (things != sight.Things)
        {
            sight = (things, clock.UnscaledNow);
        }
        else if (clock.UnscaledNow - sight.Since > Patience)
        {
            throw new FormatException(
                $"{where}: a dead end in {GameLoop.Current.Scenes.Active.Name}; in reach: "
                + string.Join(", ", reach.Select(KindOf).DefaultIfEmpty("nothing")));
        }
    }

    private Vector2 Choose(List<(SceneObject Thing, Vector2 Place)> reach)
    {
        // Each kind gets one random draw, scaled by its size and damped by its tries. A hundred
        // untried cells weigh 10 / ln 3, about 9.1, against 0.9 for a single button; after 97
        // tries they are down to 10 / ln 100, about 2.2. The 3 keeps the divisor above 1.
        var kind = reach.GroupBy(static one => KindOf(one.Thing), static one => one.Place)
            .MaxBy(places => chance.NextDouble() * Math.Sqrt(places.Count()) / Math.Log(tries.GetValueOrDefault(places.Key) + 3))!;
        tries[kind.Key] = tries.GetValueOrDefault(kind.Key) + 1;
        return kind.ElementAt(chance.Next(kind.Count()));
    }

    private IEnumerable<int> Move(Vector2 place)
    {
        // Happens at once, before the returned iterator is stepped, so the press lands on the
        // place.
        input.MovePointer(place);
        return chance.Next(100) switch
        {
            < 48 => Click(chance.Next(3)),
            < 60 => Click(1).Append(chance.Next(1, 8)).Concat(Click(1)),
            < 63 => Click(chance.Next(30, 90)),
            < 75 => Drag(place, place + new Vector2(chance.Next(-80, 80), Screen.Current.Height * 0.4f)),
            < 83 => Drag(place, Anywhere),
            _ => Fidget(),
        };
    }

    private IEnumerable<int> Click(int heldFrames)
    {
        input.PressPointer();
        yield return heldFrames;
        input.ReleasePointer();
    }

    private IEnumerable<int> Drag(Vector2 from, Vector2 to)
    {
        input.PressPointer();
        for (int step = 1, steps = chance.Next(1, 14); step <= steps; step++)
        {
            yield return 1;
            // The last step has the fraction 1, so the drag ends at its goal; with 4 steps it
            // passes 0.25, 0.5 and 0.75 first.
            input.MovePointer(Vector2.Lerp(from, to, (float)step / steps));
        }

        // The other hand is not always idle.
        foreach (int frames in chance.Next(8) == 0 ? Fidget() : [1])
        {
            yield return frames;
        }

        input.ReleasePointer();
    }

    private IEnumerable<int> Fidget()
    {
        switch (chance.Next(10))
        {
            case 0:
                input.TurnWheel(chance.Next(-6, 7));
                break;
            case 1:
                input.PressSecondary();
                yield return chance.Next(1, 20);
                input.ReleaseSecondary();
                break;
            case 2:
                // Types the tail from a random start; the start is below the length, so at least
                // one character is left.
                input.Type(Letters[chance.Next(Letters.Length)..]);
                break;
            case 3:
                input.ReleaseAll();
                break;
            case var other:
                // 4 and 5 press a random key, 6 to 9 Escape.
                var key = other < 6 ? chance.GetItems(Enum.GetValues<Key>(), 1)[0] : Key.Escape;
                input.PressKey(key);
                yield return 1;
                input.ReleaseKey(key);
                break;
        }

        yield return 1;
    }
}
