namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The pawnshop's second stage: the rune to be given up is settled, and one of those noted for it names the price.</summary>
public sealed class EquipExchangePrompt : EquipShopPrompt
{
    private readonly int removeId;

    public EquipExchangePrompt(GridData cell, int removeId)
        : base(cell)
    {
        this.removeId = removeId;
        bool isHeld = HeroExtern.GetAllRuneAndEquip(Hero).Contains(removeId);
        ShowList = Sellable(cell.equipShopData?.data.Find(entry => isHeld && entry.choseId == removeId)?.randomResultPool ?? []);
        TalkKey = "EquipShop_Talk2";
    }

    protected override int GivenFor(ProtoConfig.Rune chosen) => removeId;
}
