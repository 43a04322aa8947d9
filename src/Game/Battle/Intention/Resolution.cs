namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// What the intention engine keeps while it deals with a card, a skill or a moment. A preview works on one of its own, so
/// that the battle's stays as it was.
/// </summary>
internal sealed class Resolution(BattleDataCenter dataCenter)
{
    /// <summary>Counts the main steps.</summary>
    public int MainStep { get; set; }

    public int FinishedCardIntentions { get; set; }

    public bool IsInLoop { get; set; }

    public BattleData_Intention? CurrentIntention { get; set; }

    public StrikesFlowManager Flow { get; } = new(dataCenter);

    /// <summary>Each entry is one main step.</summary>
    public List<TempIntentionParams> Main { get; } = [];

    /// <summary>What the running step still has to deal with; timings add to it.</summary>
    public List<TempIntentionParams> Loop { get; } = [];

    /// <summary>Entries of this round of the loop whose functions will run.</summary>
    public List<TempIntentionParams> Round { get; } = [];

    /// <summary>Everything dealt with in this main step.</summary>
    public List<TempIntentionParams> Step { get; } = [];

    /// <summary>What the moment being raised has fired so far.</summary>
    public List<TempIntentionParams> Fired { get; set; } = [];

    /// <summary>The card being put together, before it joins the main queue.</summary>
    public List<TempIntentionParams> Card { get; } = [];

    /// <summary>The card counts as played once all of these are done.</summary>
    public List<BattleData_Intention> CardIntentions { get; } = [];

    public void ClearHistroyIntentions()
    {
        CurrentIntention = null;
        Step.Clear();
    }

    public void Clear()
    {
        foreach (var waiting in Main)
        {
            waiting.Intention.isInsertedByBuff = false;
        }

        Main.Clear();
        Loop.Clear();
        Round.Clear();
        Fired.Clear();
        Card.Clear();
        CardIntentions.Clear();
        IsInLoop = false;
        FinishedCardIntentions = 0;
        ClearHistroyIntentions();
        Flow.Clear();
    }
}
