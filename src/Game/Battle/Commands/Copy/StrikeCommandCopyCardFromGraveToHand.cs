namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Each chosen card is copied as often as cards can be chosen.</summary>
public sealed class StrikeCommandCopyCardFromGraveToHand(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectNum, copyNum: needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardCopyToHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();
}
