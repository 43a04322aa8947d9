/*
 * Reads the two counts, checks them against each other, and queues one command that carries both
 * along with the card ids from the third parameter on.
 */
namespace Dusmere.Game;

using System;

/// <summary>The player chooses among new cards. Parameters: how many; how many are offered; card ids.</summary>
[BattleFunction("AddCardBySelectWithinRange", "int;int;NewCard;...")]
public sealed class FunctionLogicAddCardBySelectWithinRange : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "AddCardBySelectWithinRange: params count <= 2" };

    protected override bool Accepts(ParameterText value, Action<string> report)
    {
        // An offer smaller than the choice, such as "3;2;...", is reported but still accepted, so
        // Execute passes those numbers on unchanged.
        if (value.Int(2) < value.Int(1))
        {
            report("AddCardBySelectWithinRange: cardNum < selectNum");
        }

        return true;
    }

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCardBySelectWithinRange(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.IntsFrom(3)));
}
