/*
 * Shows the picture of each card in one scrolling grid, all of them as unlocked. The list is read
 * once at the start, and the grid then asks for a cell's picture by its index in that list.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The picture of every card there is, met or not, in the order of the table.</summary>
[TemplatePath("Zhucaidan/CardCollectionPanel")]
public sealed class UICardCollectionList : PopupWindow
{
    private const float PictureLife = 0.5f;

    private List<NewCard> allCards = [];

    public RecycledGrid _scrollview { get; set; } = null!;

    public void ShowItems() => _scrollview.Show(allCards.Count, ShowSinleCard);

    protected override void OnStarted()
    {
        // Read before ShowItems, which takes the number of cells from this list.
        allCards = [.. ConfigureManager.Instance.GetAllCard()!.Values];
        ShowItems();
    }

    private void ShowSinleCard(SceneObject item, int index)
    {
        // Runs once for a row, at its first cell: with 5 columns at 0, 5, 10 and so on.
        if (index % _scrollview.Columns == 0)
        {
            SpriteSets.ForgetUnseen(PictureLife);
        }

        item.Need<Image>("Picture").ShowInBook(RunIcons.Find("CardPicture", allCards[index].picture), isUnlock: true);
    }
}
