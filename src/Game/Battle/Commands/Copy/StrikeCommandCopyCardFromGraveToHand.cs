namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Each chosen card is copied as often as cards can be chosen.</summary>
public sealed class StrikeCommandCopyCardFromGraveToHand(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectNum, copyNum: needSelectNum)
{
    protected override IEnumerable<BattleData_Card> Sources => Target.cardGraves;

    public override KeyedText GetDesc() => new("UISearchCardCopyToHand", NeedSelectNum);
}
