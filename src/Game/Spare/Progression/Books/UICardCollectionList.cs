namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The picture of every card there is, met or not, in the order of the table. A click shows the whole card.</summary>
[TemplatePath("Zhucaidan/CardCollectionPanel")]
public sealed class UICardCollectionList : PopupWindow
{
    private const float PictureLife = 0.5f;

    private List<NewCard> allCards = [];
    private Kind shown;

    private enum Kind
    {
        All,
        Heroes,
        Common,
        Others,
    }

    public RecycledGrid _scrollview { get; set; } = null!;

    /// <summary>The heroes' cards, the common ones, and those that stand in no book; each has a mark "Chosen".</summary>
    public List<SceneObject> TypeButtons { get; set; } = [];

    /// <summary>Keeps the list to the kind of a button, counted from 1; the same button again shows all.</summary>
    public void ChangeType(int type)
    {
        shown = shown == (Kind)type ? Kind.All : (Kind)type;
        ShowItems();
    }

    public void ShowItems()
    {
        allCards = [.. ConfigureManager.Instance.GetAllCard()!.Values.Where(card => shown == Kind.All || shown == KindOf(card))];
        foreach (var (index, button) in TypeButtons.Index())
        {
            button.Need<Image>("Chosen").Enabled = shown == (Kind)(index + 1);
        }

        _scrollview.Show(allCards.Count, ShowSinleCard);
    }

    protected override void OnStarted()
    {
        _scrollview.Picked += ClickCard;
        ShowItems();
    }

    private static Kind KindOf(NewCard card) => card.cardBookType switch
    {
        > 0 => Kind.Heroes,
        0 => Kind.Common,
        _ => Kind.Others,
    };

    private void ClickCard(int index) => PopupWindowManager.Instance.showPopupWindow<UICardDetailPanel>()?.Show(allCards[index].id);

    private void ShowSinleCard(SceneObject item, int index)
    {
        if (index % _scrollview.Columns == 0)
        {
            SpriteSets.ForgetUnseen(PictureLife);
        }

        item.Need<Image>("Picture").ShowInBook(RunIcons.Find("CardPicture", allCards[index].picture), isUnlock: true);
    }
}
