namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>By the difference of two buffs. Parameters: buff; ratio; side-buff; side-buff, where side 0 is the target.</summary>
[BattleFunction("AddBuffByBuffCompare", "Buff;number;int-Buff;int-Buff")]
public sealed class FunctionLogicAddBuffByBuffCompare : FunctionVKRBattleBase<ParameterText>
{
    private const string Error = "Function AddBuffByBuffCompare is error";

    protected override Signature Signature => new(Form) { CountError = Error };

    protected override bool Accepts(ParameterText value, Action<string> report)
    {
        if (value.IntList(3).Count != 2 || value.IntList(4).Count != 2)
        {
            report(Error);
        }

        return true;
    }

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByBuffCompare(
        isPlayer, isTargetSelf, value.Int(1), value.Float(2), Measured(value.IntList(3)), Measured(value.IntList(4))));

    // No buff has the id 0, so what can't be read counts no layers.
    private static (int Side, int Buff) Measured(IReadOnlyList<int> pair) => pair is [var side, var buff] ? (side, buff) : default;
}
