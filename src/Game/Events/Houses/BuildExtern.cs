namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>What houses do to the hero and his deck. Each service uses its house up, and is saved as a whole.</summary>
public static partial class BuildExtern
{
    private static PlayerData Run => PlayerData.Instance;

    /// <summary>The monastery takes a card and pays for it.</summary>
    public static void ForgetCard(GridData cell, int cardID, int addCoinNum)
    {
        if (!Run.IsHaveCard(cardID))
        {
            RunStage.Tip("you do not have the card [{0}]", cardID);
            return;
        }

        Run.AddCoin(addCoinNum);
        CardManager.Instance.DeleteCard(cardID, isNotify: false, checkAch: true);
        MapDataExtern.SetEmpty(cell);
    }

    /// <summary>A bath, paid when the gold is below 0; every one of a run makes the next dearer.</summary>
    public static void RecoverHealthInPool(GridData cell, int addhp, int costGold)
    {
        Run.AddCoin(costGold);
        Run.AddHP(addhp, needCheck: true);
        Run.Hero.useHealthPoolNum++;
        MapDataExtern.SetEmpty(cell);
        HeroTouchedEvent.Tell(HeroTouch.Heal);
    }

    /// <summary>The anvil's work, once it is paid for; it makes the next one dearer.</summary>
    public static void UpgradeCard(GridData cell, int cardID) => RunSave.AsOne(
        done =>
        {
            Run.Hero.updateCardNum++;
            cell.upgradeShop = null;
            MapDataExtern.SetEmpty(cell);
            CardManager.Instance.UpgradeCardBase(cardID);
            done();
        },
        null);
}
