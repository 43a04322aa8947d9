/*
 * Narrows the choice to hand cards that pass IsFitElement; the base class drops cards that copy
 * and makes the copies.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Copies a chosen hand card of an element.</summary>
public sealed class StrikeCommandCopyCardByElement(bool isPlayer, bool isTargetSelf, int copyNum, int element, int needSelectedNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectedNum, copyNum)
{
    protected override IEnumerable<BattleData_Card> Sources => Target.cardHands.FindAll(card => card.IsFitElement(element));
}
