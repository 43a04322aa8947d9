/*
 * Names each stopwatch by a prefix for preview or real play, followed by the phase if there is
 * one. Start sets up the card's watch and its phases, Time laps one phase, and Stop ends them;
 * while the switch is off, these calls touch no watch.
 */
namespace Dusmere.Game;

using System;

/// <summary>Times a card and the phases within it for the developer's performance switch; previews apart from real plays.</summary>
internal sealed class BattleWatches
{
    private static readonly string[] Phases = ["NotifyView", "解析Condition", "RaiseEvent", "AddEvent", "RemoveEvent"];
    private static readonly string[] ViewPhases = ["CmdView", "Eff&Text"];

    private readonly StopwatchManager watches = StopwatchManager.Instance;

    public void Start(bool isPreview)
    {
        if (watches.Enabled)
        {
            watches.InitAndStart(watches.Subject = Card(isPreview));
            Array.ForEach(PhasesOf(isPreview), watches.InitAndActive);
        }
    }

    public void Stop(bool isPreview)
    {
        if (watches.Enabled)
        {
            watches.StopWatch(Card(isPreview));
            Array.ForEach(PhasesOf(isPreview), watches.StopWatch);
            // After a preview too, the subject returns to the real play's name.
            watches.Subject = Card(isPreview: false);
        }
    }

    /// <summary>The time until the lap is disposed counts for the phase.</summary>
    public Lap Time(bool isPreview, string phase) => watches.Enabled ? new Lap(watches, Card(isPreview) + phase) : default;

    private static string Card(bool isPreview) => isPreview ? "模拟" : "打牌";

    /// <summary>
    /// A preview gets five names and a real play seven, as only the latter adds the view phases.
    /// </summary>
    private static string[] PhasesOf(bool isPreview) =>
        [.. Array.ConvertAll(Phases, phase => Card(isPreview) + phase), .. isPreview ? [] : ViewPhases];

    public readonly struct Lap : IDisposable
    {
        private readonly StopwatchManager? watches;
        private readonly string name;

        public Lap(StopwatchManager watches, string name)
        {
            (this.watches, this.name) = (watches, name);
            watches.RestartWatch(name);
        }

        /// <summary>
        /// A default lap, handed out while the switch is off, holds no watches, so disposing it
        /// does nothing.
        /// </summary>
        public void Dispose() => watches?.PauseWatch(name);
    }
}
