/*
 * Measures how long the player is kept from acting. Look runs before each drawn frame and counts
 * the frames in which he is free to act. From the second free frame on, it compares the clock with
 * the last look it noted; a gap becomes a wait, named by KindOf from the Moment before it and the
 * one after. The readers then group or add up what was gathered.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Looks at the screen each frame of a run, and notes how long the player could do nothing, and between what.</summary>
public sealed class WaitingTimes
{
    private readonly GameClock clock;
    private readonly List<(string Kind, double Seconds)> waits = [];
    private Moment before;
    /// <summary>
    /// The time of the last noted look; 0 until there is one, so the start of the game is not taken
    /// for a wait.
    /// </summary>
    private double since;
    private int framesFree;

    /// <summary>Watches the game that runs on this thread.</summary>
    public WaitingTimes()
    {
        var loop = GameLoop.Current;
        clock = loop.Clock;
        loop.BeforeDraw += Look;
    }

    private enum Place
    {
        Camp,
        Map,
        Fight,
        Victory,
        Window,
    }

    public IEnumerable<string> Kinds => waits.Select(static wait => wait.Kind).Distinct();

    /// <summary>In their order, the shortest first.</summary>
    public List<double> Of(string kind) => [.. waits.Where(wait => wait.Kind == kind).Select(static wait => wait.Seconds).Order()];

    public double Whole() => waits.Sum(static wait => wait.Seconds);

    /// <summary>
    /// The first arm that fits wins, so a change of floor is named before what stands on the
    /// screen. A move from the fight to the map in which the boss woke is "the boss wakes", not
    /// "rewards -&gt; map".
    /// </summary>
    private static string KindOf(Moment from, Moment to) => (from.Place, to.Place) switch
    {
        (Place.Camp, _) or (_, Place.Camp) => "between camp and page",
        _ when from.Floor != to.Floor => "next floor",
        (Place.Fight, Place.Fight) => from.Round == to.Round ? "card -> next card" : "end of turn -> own turn",
        (Place.Fight, Place.Victory) => "last blow -> victory window",
        (_, Place.Fight) => "fight begins -> first card",
        (_, Place.Map) when to.IsBossAwake && !from.IsBossAwake => "the boss wakes",
        (_, Place.Map) when from.IsInFight => "rewards -> map",
        (Place.Map, Place.Map) => "a walk",
        _ => "windows",
    };

    private void Look()
    {
        if (!ScreenGame.IsPlayersTurn && !FightHand.IsHandFree && !MapHand.IsOpen)
        {
            framesFree = 0;
            return;
        }

        // A single frame between two movements is no chance to do something.
        if (++framesFree == 1)
        {
            return;
        }

        // A frame that follows the last one is no wait.
        double waited = clock.UnscaledNow - since - ((framesFree == 2 ? 2.0 : 1) / Host.FrameRate);
        var now = Moment.Now();
        if (since > 0 && waited > 0.01)
        {
            waits.Add((KindOf(before, now), waited));
        }

        (before, since) = (now, clock.UnscaledNow);
    }

    private readonly record struct Moment(Place Place, int Floor, int Round, bool IsBossAwake, bool IsInFight)
    {
        public static Moment Now()
        {
            bool isInFight = BattleViewManager_Cards.Instance is not null;
            // A window hides the fight in Place, but IsInFight stays true beneath it; KindOf needs
            // that to tell rewards from other windows.
            var place = ScreenRunStage.Top is BattleClearNotice ? Place.Victory
                : PopupWindowManager.Instance.Count > 0 ? Place.Window
                : isInFight ? Place.Fight
                : MapGenerator.Instance is not null ? Place.Map
                : Place.Camp;
            return new(
                place, PlayerData.Instance.currentDung?.level ?? 0, BattleDataCenter.Instance.CurrentRoundNum,
                MapGenerator.Instance is { Visit.Boss.IsAwake: true }, isInFight);
        }
    }
}
