namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>How the gift for a first clear looks, in its preview and out of its parcel.</summary>
internal static class FirstClearGift
{
    /// <summary>For a gift that holds no cards: a costume, or meteors.</summary>
    public static (Sprite? Icon, string Text) Describe(ProtoConfig.Item gift) => gift.prefabParamsPath == "SkinIcon"
        ? (RunIcons.Find(gift.prefabParamsPath, gift.prefabParams),
            RunAsking.Text("UIDescFirstPassSkinReward", RunAsking.Text(gift.itemName)))
        : (RunIcons.Find("icon", gift.prefabParams.IsHasContent() ? gift.prefabParams : "Meteor"),
            RunAsking.Text("UIDescFirstPassMeteorReward", Amount(gift)));

    /// <summary>The book of the element affix that comes with some of the elementalist's cards; nothing for other gifts.</summary>
    public static (Sprite? Icon, string Text) AffixOf(ProtoConfig.Item gift) => gift.function == "UnlockCardAndElementAffix"
        ? (RunIcons.Find("ShopItemImages", $"item_affix_{gift.functionParams}"), RunAsking.Text($"item_affix_{gift.functionParams}_desc"))
        : (null, "");

    // A job's own meteors name the job before their number.
    private static int Amount(ProtoConfig.Item gift) => gift.functionParams.ToIntList(';').LastOrDefault();
}
