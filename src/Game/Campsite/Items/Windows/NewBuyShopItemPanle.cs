namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Item;

/// <summary>Shows items that the account has just received, one window each. One that was owned already turns into its refund.</summary>
[TemplatePath("StarShop/NewBuyShopItemPanle")]
public sealed class NewBuyShopItemPanle : CampShowcase
{
    private const float RefundTime = 0.95f;

    private ProtoConfig.Item shown = null!;
    private bool isNeedReturnAni;
    private bool canClick = true;

    /// <summary>The ids that were owned before.</summary>
    [NotAuthored]
    public IReadOnlyList<int> hasItems { get; set; } = [];

    /// <summary>How often each came; told of what can be owned more than once.</summary>
    [NotAuthored]
    public int Count { get; set; } = 1;

    /// <summary>Runs after the last item.</summary>
    [NotAuthored]
    public Action? End { get; set; }

    public ItemPicture Middle { get; set; } = null!;

    public LocalizedText ReturnStarDustNum { get; set; } = null!;

    /// <summary>The two kinds of meteors that fly to the shop's counters.</summary>
    public SceneObject EffectReturnMeteor { get; set; } = null!;

    public SceneObject EffectReturnDarkMeteor { get; set; } = null!;

    /// <summary>The end comes also when there is no item or it cannot be shown.</summary>
    public static void ShowAll(IReadOnlyList<ProtoConfig.Item> items, IReadOnlyList<int> hasItems, Action? end, int count = 1)
    {
        if (items.Count > 0 && PopupWindowManager.Instance.showPopupWindow<NewBuyShopItemPanle>() is { } panel)
        {
            (panel.hasItems, panel.End, panel.Count) = (hasItems, end, count);
            panel.setInfo(items);
        }
        else
        {
            end?.Invoke();
        }
    }

    /// <summary>Shows the first of the items; the next window comes when this one closes.</summary>
    public void setInfo(IReadOnlyList<ProtoConfig.Item> item)
    {
        AudioManager.Shot("goumai");
        shown = item[0];
        isNeedReturnAni = hasItems.Contains(shown.id);
        Middle.Show(shown);
        string name = ItemExtern.NameCH(shown);
        bool areMany = Count > 1 && shown.isPutInBag != 1;
        View.Show(
            null,
            areMany ? TextForm.Fill(LocalizationManager.Instance.GetString("UIItemsGained"), name, Count) : name,
            ItemPicture.Describe(shown));
        if (shown.function == "JobUnlock")
        {
            View.Title.SetTextByKey("UIHeroAwoke");
        }

        ReturnStarDustNum.Object.SetActive(isNeedReturnAni);
        string embers = shown.priceDarkMeteor > 0 ? " " + shown.priceDarkMeteor.ToDarkMeteorStr() : "";
        ReturnStarDustNum.SetTextByKey("UITipReturnCommonMeteor", shown.price.ToMeteorStr() + embers);
        windowCloseListener += () => ShowAll([.. item.Skip(1)], hasItems, End, Count);
    }

    public override void Dismiss()
    {
        if (!isNeedReturnAni)
        {
            Close();
        }
        else if (canClick)
        {
            canClick = false;
            AudioManager.Shot("ReturnStarDust");
            Middle.Object.SetActive(false);
            View.Slip.SetActive(false);
            var shop = PopupWindowManager.Instance.Find<UIStarDustShop>();
            Fly(EffectReturnMeteor, shown.price, shop?.TransMeteorIcon);
            Fly(EffectReturnDarkMeteor, shown.priceDarkMeteor, shop?.TransDarkMeteorIcon);
            TimerManager.Instance.addDelayTimerf(RefundTime, _ => Close(), this);
        }
    }

    private static void Fly(SceneObject meteor, int count, SceneObject? counter)
    {
        meteor.SetActive(count > 0);
        meteor.ScaleTo(0.3f, RefundTime).SetEase(Ease.InQuad);
        if (counter is not null)
        {
            meteor.MoveTo(counter.Position, RefundTime).SetEase(Ease.InBack);
        }
    }
}
