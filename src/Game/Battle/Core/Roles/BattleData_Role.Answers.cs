namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>The buffs that answer what comes in. Of each kind the first whose conditions fit answers, by priority.</summary>
public sealed partial class BattleData_Role
{
    /// <summary>What counters a card of the other side.</summary>
    public BattleData_Intention? IsCardCounter(BattleData_Card card) =>
        Answers(EAnswer.Counter) is { } counters
            ? FirstFitting(counters, ConditionParams.InBattle(this, AsPlayed(card, oppositeRole)))
            : null;

    /// <summary>What wards an intention off, or turns it back.</summary>
    public BattleData_Intention? IsIntentionImmuneOrRebound(BattleData_Intention incoming, EAnswer kind) =>
        Answers(kind) is { } answers ? FirstFitting(answers, ConditionParams.InBattle(this, [], incoming)) : null;

    private static TempIntentionParams[] AsPlayed(BattleData_Card card, BattleData_Role by) =>
        [.. card.intentions.Select(intention => new TempIntentionParams(intention, by))];

    private static BattleData_Intention? FirstFitting(List<BattleData_Intention> answers, ConditionParams context)
    {
        PriorityOrder.Sort(answers, static answer => answer.Priority);
        return answers.Find(answer => answer.FindUnfitCondition(context) is null);
    }

    // Asked twice for every intention, and mostly there is none.
    private List<BattleData_Intention>? Answers(EAnswer kind)
    {
        List<BattleData_Intention>? found = null;
        foreach (var buff in buffs)
        {
            foreach (var intention in buff.Definition.Answers.HasFlag(kind) ? buff.intentions : [])
            {
                if (intention.Definition.Answers.HasFlag(kind))
                {
                    (found ??= []).Add(intention);
                }
            }
        }

        return found;
    }
}
