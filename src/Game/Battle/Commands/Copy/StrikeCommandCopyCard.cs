/*
 * Gathers the chosen hand cards and copies them only in OnSelectCardFinish, each CopyNum times
 * through the inherited Copy.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Copies a chosen hand card, once all offered cards are back.</summary>
public sealed class StrikeCommandCopyCard(bool isPlayer, bool isTargetSelf, int cardCopyNum, int needSelectNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectNum, cardCopyNum)
{
    private readonly List<BattleData_Card> chosen = [];

    protected override IEnumerable<BattleData_Card> Sources => Target.cardHands;

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Not copied yet, so the hand gets no copies while cards are still being handled.
        chosen.Add(card);
        ShowMove(card);
    }

    protected override void OnSelectCardFinish() => chosen.ForEach(Copy);
}
