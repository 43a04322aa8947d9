namespace Dusmere.Game;

/// <summary>Copies chosen cards, costs and numbers included. Copies for which the hand has no room go to the grave.</summary>
public abstract class StrikeCommandCopyChoice(bool isPlayer, bool isTargetSelf, int needSelectNum, int copyNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    protected int CopyNum { get; } = copyNum;

    public override KeyedText GetDesc() => new("UICopyCard", CopyNum);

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
