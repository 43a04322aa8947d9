/*
 * Measures drawing cards in five situations that follow from each other in one fight: a resting
 * hand, a pointer moving over it, a card being dragged, a list of the deck opening, and that list
 * being scrolled. Measure runs the same number of frames for each and calls an action before every
 * frame to move the pointer or the wheel.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>What cards cost to draw in a real window: ten in the hand, and thirty in a list.</summary>
internal static class CardsBenchmark
{
    private const int Frames = 240;

    public static int Run(string[] options) => GameWindow.Run("cards", ["--scene", "EmptyScene", .. options], static host =>
    {
        host.Play("wait 0.2");
        var fight = new SingleFight(Job_Type.Warrior, 1101).Prepare();
        var hero = PlayerData.Instance.Hero;
        hero.cards.Clear();
        // Ids from 101 upwards in rising order, so each run draws the same forty cards: ten fill
        // the hand and thirty stay in the deck for the list.
        hero.cards.AddRange(ConfigureManager.Instance.newCardConfig.Keys.Order().SkipWhile(id => id < 101).Take(40));
        (hero.StartHandNumber, hero.maxHandCard) = (10, 10);
        BattleView_FightScene.FightNow(fight);
        host.Play("until Hand/Slot9 30\nwait 4");

        Console.WriteLine("                       processor ms a frame   longest frame, ms");
        var input = Input.Current;
        Measure(host, "ten cards at rest", _ => { });
        Measure(host, "pointer along them", turn => input.MovePointer(new Vector2(568 + (300 * MathF.Sin(turn)), 90)));
        host.Play("point Hand/Slot4\nbutton down");
        Measure(host, "one dragged about", turn =>
            input.MovePointer(new Vector2(568 + (300 * MathF.Sin(turn)), 330 + (90 * MathF.Cos(turn)))));
        // The button must be up again before the list opens, or the card would still be held.
        host.Play("point 0 -2000\nbutton up");
        BattleView_ShowRoleZones.Instance!.UpdateShowCardZone(ECardShowZone.PLAYER_DECK);
        input.MovePointer(new Vector2(60, 300));
        Measure(host, "list of thirty opens", _ => { });
        Measure(host, "and is scrolled", turn => input.TurnWheel(MathF.Sin(turn) * -0.3f));
    });

    private static void Measure(Host host, string what, Action<float> act)
    {
        var busy = Environment.CpuUsage.TotalTime;
        double longest = 0;
        for (int frame = 0; frame < Frames; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            // The action gets an angle that makes two full turns in 240 frames: frame 60 gives
            // half a turn. Sine and cosine of it lead the pointer smoothly there and back.
            act(frame * MathF.Tau * 2 / Frames);
            host.Frame();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        Console.WriteLine($"{what,-22} {(Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / Frames,20:0.0} {longest,19:0}");
    }
}
