namespace Dusmere.Game;

/// <summary>The day's resurgence coins of an account that holds a pass. Closed unconfirmed, it comes again.</summary>
[TemplatePath("Zhucaidan/DailyAward")]
public sealed class UIDailyAward : CampShowcase
{
    public static void ShowDailyAward()
    {
        int coins = AccountDataManager.Instance.GetDailyAward();
        if (coins > 0)
        {
            PopupWindowManager.Instance.showPopupWindow<UIDailyAward>()?.SetResurgenceCoin(coins);
        }

        Debug.LogFormat("每日奖励：{0}", coins > 0 ? coins : "无");
    }

    public void SetResurgenceCoin(int num) =>
        View.Show(RunIcons.Find("AttributeIcon", "Hp"), $"×{num}", LocalizationManager.Instance.GetString("UIDailyAwardDesc"));

    public override void Dismiss()
    {
        AccountDataManager.Instance.TakeDailyAward();
        Close();
    }
}
