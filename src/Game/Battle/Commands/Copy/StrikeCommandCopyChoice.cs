namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Copies chosen cards, costs and numbers included. Copies for which the hand has no room go to the grave. What copies
/// can't be copied itself: it would never run out, though it burns.
/// </summary>
public abstract class StrikeCommandCopyChoice(bool isPlayer, bool isTargetSelf, int needSelectNum, int copyNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    protected int CopyNum { get; } = copyNum;

    /// <summary>Where the card is chosen.</summary>
    protected abstract IEnumerable<BattleData_Card> Sources { get; }

    public override KeyedText GetDesc() => new("UICopyCard", CopyNum);

    public sealed override IReadOnlyList<BattleData_Card> GetCardsToSelect() =>
        [.. Sources.Where(static card => !card.Definition.IsCopying)];

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Copy(card);
        ShowMove(card);
    }

    protected void Copy(BattleData_Card card)
    {
        for (int i = 0; i < CopyNum; i++)
        {
            AddNewCard(BattleData_Card.CreateCard(card));
        }
    }
}
