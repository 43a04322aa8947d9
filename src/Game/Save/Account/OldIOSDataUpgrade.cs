namespace Dusmere.Game;

/// <summary>Makes up to the saves of an earlier build for what has changed since.</summary>
public sealed partial class OldIOSDataUpgrade : Singleton<OldIOSDataUpgrade>
{
    private const string KeyUpgradeSkinCard = "UpgradeSkinCardData";
    private const int StampsPerSkinCard = 4;

    private static AccountDataManager Account => AccountDataManager.Instance;

    /// <summary>Run each time the main menu closes: skin stamps for the skin cards held, once a device.</summary>
    public void UpdateSkinCard() => Account.Once(
        KeyUpgradeSkinCard,
        () =>
            AccountDataExtern.AddSkinStamps(
                Account.AccountData, StampsPerSkinCard * AccountDataExtern.GetSkinCardNum(Account.AccountData)));
}
