namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The gifts side by side; the first is chosen at once.</summary>
[TemplatePath("PopWindow/InitialRewardPanle")]
public sealed class UIInitialRewardPanel : GiftOfferWindow<GiftChoicePrompt>
{
    /// <summary>Each item's own picture is its highlight; it has a "button" with a "name" and an "icon".</summary>
    public UIContainer ItemContainer { get; set; } = null!;

    protected override void Show() => ItemContainer.Fresh(Prompt.Gifts, (item, gift, place) =>
    {
        item.Name = "Gift" + place;
        item.Need<LocalizedText>("button/name").SetTextByKey(gift.name);
        item.Need<Image>("button/icon").Sprite = RunIcons.Find("InitialReward", gift.icon);
        item.Need<Button>("button").Click.Add(() => Light(place));
        item.Get<Image>()!.Enabled = false;
        if (place == 0)
        {
            Light(place);
        }
    });

    private void Light(int place)
    {
        ItemContainer.items.ForEach(item => item.Get<Image>()!.Enabled = item == ItemContainer.items[place]);
        Choose(Prompt.Gifts[place]);
    }
}
