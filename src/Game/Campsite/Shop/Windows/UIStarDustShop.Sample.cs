/*
 * Shows the stall to an account with 1280 dust and the item of each job in its history;
 * BoxOnOfferSample then opens the warrior's box in close-up as well.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;

internal class UIStarDustShopSample : WindowSample<UIStarDustShop>
{
    public override SampleStage Stage => SampleStage.Camp;

    /// <summary>With all heroes awake, all their boxes are on offer.</summary>
    protected override void Prepare()
    {
        var account = AccountDataManager.Instance.AccountData;
        account.startDust = 1280;
        var jobItems = ConfigureManager.Instance.GetAllJob().Values.Select(static job => job.itemID);
        // Except drops ids that the history already holds, so preparing twice adds nothing.
        account.itemHistory.AddRange([.. jobItems.Except(account.itemHistory)]);
    }
}

internal sealed class BoxOnOfferSample : UIStarDustShopSample
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override void Fill(UIStarDustShop window) => window.ShowBoxOf((int)Job_Type.Warrior);
}
