namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero's deck, to look through or to name one card of. It changes nothing: the opener gets the card.</summary>
[TemplatePath("PopWindow/UICardView")]
public sealed partial class UICardView : PopupWindow
{
    public UICardView() => isOpaque = isHideSecene = isHideMainUI = false;

    public DeckPicker Picker { get; set; } = null!;

    /// <summary>Who keeps the deck while it is only looked through.</summary>
    public SceneObject DeckView { get; set; } = null!;

    public CardProcess process { get; set; }

    /// <summary>Keeps only the cards that it accepts.</summary>
    public Predicate<int>? selectCard { get; set; }

    /// <summary>Gets the chosen card, when the window has closed.</summary>
    public Action<int>? onSelectCard { get; set; }

    /// <summary>As it is shown.</summary>
    public string? selectWndTitle { get; set; }

    /// <summary>The button's text for a card, instead of the usual one.</summary>
    public Func<int, string>? str_funcButton { get; set; }

    private List<int> Deck => PlayerData.Instance.Hero.cards.FindAll(selectCard ?? (static _ => true));

    public void Leave() => Close();

    public void Pick()
    {
        if (Picker.IsOnclick)
        {
            return;
        }

        bool isServed = false;
        Serve(ref isServed);
        if (isServed)
        {
            return;
        }

        Picker.IsOnclick = true;
        CanCloseByBackKey = false;
        if (process == CardProcess.DELETE)
        {
            Picker.NowCard.Delete(Vector2.Zero, needDomoveAndDoscale: false, HandOver);
        }
        else
        {
            HandOver();
        }
    }

    protected override void OnStarted()
    {
        bool isShown = false;
        ShowService(ref isShown);
        if (isShown)
        {
            return;
        }

        // Where a card is asked for, somebody else is the host.
        DeckView.SetActive(process == CardProcess.VIEW);
        Picker.Show(selectWndTitle ?? LocalizationManager.Instance.GetString("viewCard"), Listed(Deck), FreshCurrentSelect);
        Picker.BtnPick.Object.SetActive(process != CardProcess.VIEW);
    }

    private static IEnumerable<NewCard> Listed(List<int> cards) =>
        DeckList.Rows(cards)
            .OrderByDescending(static card => card.cardType == (int)CardType.Equipment)
            .ThenByDescending(static card => card.id);

    private void FreshCurrentSelect(NewCard card)
    {
        string usual = LocalizationManager.Instance.GetString(process == CardProcess.DELETE ? "deleteCard" : "UI10SelectBtn");
        string caption = str_funcButton?.Invoke(card.id) ?? usual;
        AddShare(card, ref caption);
        Picker.BtnPick.Show(caption);
    }

    partial void ShowService(ref bool isShown);

    partial void Serve(ref bool isServed);

    partial void AddShare(NewCard card, ref string caption);

    private void HandOver()
    {
        int card = Picker.List.CurCardId;
        Close();
        onSelectCard?.Invoke(card);
    }
}
