namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen cards of the target's grave leave the battle. The card that acts isn't offered.</summary>
public sealed class StrikeCommandRemoveCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("SelectGraveCardRemove", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card != CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeleteGraveCard(card);
        ShowMove(card);
    }
}
