namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>How the buffs' intentions join in at the moments they wait for.</summary>
public sealed partial class IntentionLogicManager
{
    private readonly Stack<List<TempIntentionParams>> unusedLists = new();

    internal void BattleBuffExecuteAtTimingHandler(TimingVKRBase timing, BattleData_Intention intention)
    {
        if (timing.isInsertInCard)
        {
            AddCardIntention(intention, intention.actionRole);
        }
        else
        {
            current.Fired.Add(new TempIntentionParams(intention, intention.actionRole));
        }
    }

    /// <summary>
    /// Deals with what a moment fired, highest priority first. Outside the loop each is resolved with all that follows
    /// before the next is tested; inside it they queue up for the running loop.
    /// </summary>
    internal void DealNewAddedBuffIntentionsAtTiming(TimingVKRBase timing)
    {
        if (current.Fired.Count == 0)
        {
            return;
        }

        // What they bring about may raise further moments, and those collect into a list of their own.
        var fired = current.Fired;
        current.Fired = unusedLists.TryPop(out var unused) ? unused : [];
        PriorityOrder.Sort(fired, static entry => entry.Intention.Priority);
        DealBuffIntentionIfFit(fired, timing);
        fired.Clear();
        unusedLists.Push(fired);
    }

    private void DealBuffIntentionIfFit(List<TempIntentionParams> fired, TimingVKRBase timing)
    {
        for (int i = 0; i < fired.Count; i++)
        {
            var failed = AddIntentionsIfFit(fired[i], isAlwaysFit: false, timing);
            if (dataCenter.IsTraced)
            {
                LogBattle.DebugBuffIntentionFit(timing, fired[i], i, failed);
            }

            if (failed is null)
            {
                DealIntentionsFuncsAndCmds();
            }
        }
    }

    private void OnBattleEventGetHandCard(BattleEventGetHandCard e) => ChangeFollowBuff(e.Role, e.Card, 1);

    private void OnBattleEventMissHandCard(BattleEventMissHandCard e) => ChangeFollowBuff(e.Role, e.Card, -1);

    // Some cards bring a buff along for as long as they are in a hand.
    private void ChangeFollowBuff(BattleData_Role role, BattleData_Card card, int layer)
    {
        if (card.config.FollowBuff != 0)
        {
            var row = SyntheticIntention.CreateAddBuff("加伴随", card.config.FollowBuff, layer);
            var from = new IntentionFrom(EIntentionFrom.FromCard, card.config.id, card.id, card);
            Execute(BattleData_Intention.CreateIntention(new IntentionDefinition(row), from, role), role);
        }
    }

    private void OnAfterBattleDataChanged(BattleEventOnBattleDataChangedDetectDeath e)
    {
        if (dataCenter.BattleDataPlayer.IsDead)
        {
            dataCenter.Timings.RaiseTiming(new TimingAfterRoleDied(dataCenter.BattleDataPlayer));
        }

        if (dataCenter.BattleDataMonster.IsDead)
        {
            dataCenter.Timings.RaiseTiming(new TimingAfterRoleDied(dataCenter.BattleDataMonster));
        }
    }
}
