/*
 * Opens the deck page or the element prompt, and keeps the number of cards beside the deck button
 * current by listening to data changes. Whether the element button shows is settled at the start
 * only.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The buttons for the deck and, for the elementalist, for his elements.</summary>
public sealed class BtnPanelControl : Component, IInterfaceElement
{
    public Button BtnElementPanel { get; set; } = null!;

    public Label CardCount { get; set; } = null!;

    /// <summary>
    /// If no window comes back, the page isn't set and nothing else happens.
    /// </summary>
    public void ClickDeck() => PopupWindowManager.Instance.showPopupWindow<UIHeroInfoPopWindow>()?.ShowIndex = UIHeroInfoPopWindow.DeckPage;

    public void ShowElements() => new ElementPrompt().Ask();

    protected override void OnStarted()
    {
        BtnElementPanel.Object.SetActive(JobDataExtern.isElementsMage(PlayerData.Instance.JobData));
        ShowCount();
        this.Listen(DataChangeType.OnGetCard, ShowCount);
        this.Listen(DataChangeType.DeleteCard, ShowCount);
        this.Listen(DataChangeType.OnCloseRandomEvent, ShowCount);
        this.Listen(DataChangeType.OnEndRandom, ShowCount);
    }

    /// <summary>
    /// Without hero data the label is left empty rather than showing 0.
    /// </summary>
    private void ShowCount() => CardCount.Text = $"{PlayerData.Instance.heroData?.cards.Count}";
}
