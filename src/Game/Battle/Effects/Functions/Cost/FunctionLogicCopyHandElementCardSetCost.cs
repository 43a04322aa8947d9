/*
 * Queues one command that copies a hand card at a given cost; the choice is fixed at one card,
 * while the first parameter sets the copies. ICopiesCards bars cards with this effect from being
 * copied.
 */
namespace Dusmere.Game;

/// <summary>Copies a chosen hand card. Parameters: copies; element, 5 any; their cost.</summary>
[BattleFunction("CopyHandElementCardSetCost", "int;element;int")]
public sealed class FunctionLogicCopyHandElementCardSetCost : FunctionVKRBattleBase<ParameterText>, ICopiesCards
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicCopyHandElementCardSetCost para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCopyHandElementCardSetCost(
            isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), needSelectNum: 1));
}
