namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen grave cards come to the hand, as far as it has room.</summary>
public sealed class StrikeCommandSearchCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.GraveToHand(card);
        ShowMove(card);
    }
}
