/*
 * Queues one command that removes hand cards by id, with a check that the id and count lists are
 * equally long.
 */
namespace Dusmere.Game;

using System;

/// <summary>Hand cards leave the battle. Parameters: card ids; how many of each.</summary>
[BattleFunction("RemoveByIdList", "NewCard-...;int-...")]
public sealed class FunctionLogicRemoveByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicRemoveByIdList para error: {0}, {2}" };

    protected override bool Accepts(ParameterText value, Action<string> report)
    {
        // Ids and counts pair up by place: 5-7 with 1-2 passes, while 5-7 with 1 is reported and
        // refused.
        if (value.IntList(1).Count != value.IntList(2).Count)
        {
            report($"FunctionLogicRemoveByIdList para error {value}");
            return false;
        }

        return true;
    }

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRemoveByIdList(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2)));
}
