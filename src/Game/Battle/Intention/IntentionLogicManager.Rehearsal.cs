namespace Dusmere.Game;

/// <summary>
/// What a <see cref="Rehearsal"/> needs of the engine: it resolves card after card, aside from the battle's own resolution.
/// </summary>
public sealed partial class IntentionLogicManager
{
    internal void StartRehearsal() => (current, aside) = (aside, current);

    internal void EndRehearsal()
    {
        current.Clear();
        (current, aside) = (aside, current);
    }

    /// <summary>Plays a card, and adds what it took to the result.</summary>
    internal void Rehearse(BattleData_Card card, CardSimulateResult? result)
    {
        StartRehearsedStep();
        measured = result;
        ResolveCard(card, card.Role);
        measured = null;
    }

    internal void Rehearse(BattleData_Skill skill)
    {
        StartRehearsedStep();
        foreach (var intention in skill.Intentions)
        {
            current.Main.Add(new TempIntentionParams(intention, skill.Role));
        }

        DealNextMainHistoryIntentions();
    }

    internal void Rehearse(TimingVKRBase timing)
    {
        StartRehearsedStep();
        dataCenter.Timings.RaiseTiming(timing);
        DealNextMainHistoryIntentions();
    }

    private void StartRehearsedStep()
    {
        current.Clear();
        dataCenter.Timings.StartStep();
    }
}
