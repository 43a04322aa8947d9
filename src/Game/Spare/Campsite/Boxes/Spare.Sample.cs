/*
 * Puts the box windows into a state worth looking at, with made-up account numbers and items. A
 * sample that needs account data writes it in Prepare; Fill then hands the window its callbacks or
 * its item. Opening and buying go to KeyBoxes, because the windows themselves only report what was
 * pressed.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

/// <summary>All heroes are awake, and the board's buttons do their work.</summary>
internal sealed class UIOpenBoxPanelSample : WindowSample<UIOpenBoxPanel>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var accounts = AccountDataManager.Instance;
        (accounts.AccountData.KeyNum, accounts.AccountData.MagicKey, accounts.AccountData.startDust) = (3, 1, 1280);
        KeyBoxes.Visit(StarBoxLogicManager.NormalLevel);
        foreach (var offered in OfferedJobs.All)
        {
            JobDataExtern.SetUnlock(accounts.GetJob(offered.Job)!, true);
        }
    }

    protected override void Fill(UIOpenBoxPanel window)
    {
        window.OnOpenBox = static (job, level, seen, key) =>
        {
            // When Open gives no item, no window appears and seen does not run; otherwise seen
            // waits until the item's window is closed.
            if (KeyBoxes.Open(job, level, key) is { } item)
            {
                UIStarBoxItem.Show(item)?.windowCloseListener += seen;
            }
        };
        window.OnBuyKey = static (_, price) =>
            PopupWindowManager.Instance.showPopupWindow<UIBuyKeyPanel>(panel => (panel.KeyPrice, panel.OnBuy) = (price, KeyBoxes.BuyKeys));
    }
}

internal sealed class UIBuyKeyPanelSample : WindowSample<UIBuyKeyPanel>
{
    protected override void Prepare() => AccountDataManager.Instance.AccountData.startDust = 1280;

    protected override void Fill(UIBuyKeyPanel window) => window.OnBuy = KeyBoxes.BuyKeys;
}

internal sealed class UIStarBoxItemSample : WindowSample<UIStarBoxItem>
{
    protected override void Fill(UIStarBoxItem window)
    {
        (window.ItemId, window.IsNeedReturn, window.ReturnStarDustNum) = (KeyBoxes.SkinId, true, 30);
        // Init reads the three properties set above, so it has to come after them.
        window.Init();
    }
}

/// <summary>The rarest thing of the warrior's box, with the button that shares it.</summary>
internal sealed class SharedTreasureSample : WindowSample<UIStarBox>
{
    protected override void Fill(UIStarBox window)
    {
        // The last entry of the contents is taken, so the warrior's box must not be empty.
        window.Init((int)Job_Type.Warrior, StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[^1]);
        window.Revealed.ExcuteButton();
        window.Doplay();
    }
}

/// <summary>A start card gives way to another one; no row of the tables does that.</summary>
internal sealed class ChangedStartCardSample : WindowSample<UIStarBoxItem>
{
    /// <summary>
    /// ShowItem takes the row directly, so no ItemId is looked up. The params split at ';' into
    /// three parts, and the middle one at '-' into 101, the old card, and 102, its successor.
    /// </summary>
    protected override void Fill(UIStarBoxItem window) => window.ShowItem(
        new ProtoConfig.Item
        {
            prefabType = "CardUnlock",
            function = "ChangeStartCard",
            functionParams = "1;101-102;1",
            itemDescription = "UIStartCardChanged",
        });
}
