/*
 * Compares the lengths of three parallel lists, then hands them to one queued command.
 */
namespace Dusmere.Game;

using System;

/// <summary>One random card, and a buff by its element. Parameters: elements; buffs; layers.</summary>
[BattleFunction("DrawElementCardAndAddBuff", "element-...;Buff-...;int-...")]
public sealed class FunctionLogicDrawElementCardAndAddBuff : FunctionVKRBattleBase<ParameterText>
{
    /// <summary>
    /// Shared by the signature and Accepts, so a wrong parameter count and unequal lists carry the
    /// same text.
    /// </summary>
    private const string Error = "FunctionLogicDrawElementCardAndAddBuff para count error";

    protected override Signature Signature => new(Form) { CountError = Error };

    protected override bool Accepts(ParameterText value, Action<string> report)
    {
        // The first list is the measure for both others: 3 elements, 3 buffs and 2 layers fail the
        // second test.
        if (value.IntList(1).Count != value.IntList(2).Count || value.IntList(1).Count != value.IntList(3).Count)
        {
            report(Error);
            return false;
        }

        return true;
    }

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawElementCardAndAddBuff(isPlayer, isTargetSelf, value.IntList(1), value.IntList(2), value.IntList(3)));
}
