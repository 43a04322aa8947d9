/*
 * Lets cards be chosen from the target's whole grave and passes them to the hand of the target's
 * opposite.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>From the target's grave to its opposite.</summary>
public sealed class StrikeCommandStealCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// With false the base sends chosen and unchosen cards alike through ShowMove, whoever acts.
    /// </summary>
    protected override bool IsShownOff => false;

    public override KeyedText GetDesc() => new("UIStealCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoGraveToHand(card);
}
