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

    private ProtoConfig.Item? refunded;
    private bool canClick = true;

    public ItemPicture Middle { get; set; } = null!;

    public LocalizedText ReturnStarDustNum { get; set; } = null!;

    /// <summary>The two kinds of meteors that fly to the shop's counters.</summary>
    public SceneObject FlyingMeteor { get; set; } = null!;

    public SceneObject FlyingDarkMeteor { get; set; } = null!;

    /// <param name="hasItems">The ids that were owned before.</param>
    /// <param name="end">Runs after the last item, also when there is none or it cannot be shown.</param>
    public static void ShowAll(IReadOnlyList<ProtoConfig.Item> items, IReadOnlyList<int> hasItems, Action? end)
    {
        if (items is [var first, ..] && PopupWindowManager.Instance.showPopupWindow<NewBuyShopItemPanle>() is { } panel)
        {
            panel.setInfo(first, hasItems.Contains(first.id));
            panel.windowCloseListener += () => ShowAll([.. items.Skip(1)], hasItems, end);
        }
        else
        {
            end?.Invoke();
        }
    }

    public void setInfo(ProtoConfig.Item item, bool isRefunded)
    {
        AudioManager.Shot("goumai");
        Middle.Show(item);
        View.Show(null, ItemExtern.NameCH(item), ItemPicture.Describe(item));
        refunded = isRefunded ? item : null;
        ReturnStarDustNum.Object.SetActive(isRefunded);
        ReturnStarDustNum.SetTextByKey("UITipReturnCommonMeteor", item.price.ToMeteorStr() + (item.priceDarkMeteor > 0 ? " " + item.priceDarkMeteor.ToDarkMeteorStr() : ""));
    }

    public override void Dismiss()
    {
        if (refunded is null)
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
            Fly(FlyingMeteor, refunded.price, shop?.TransMeteorIcon);
            Fly(FlyingDarkMeteor, refunded.priceDarkMeteor, shop?.TransDarkMeteorIcon);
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
