namespace Dusmere.Game;

/// <summary>Offers the way back to before the last battle for a video.</summary>
public static class TestPlayAd
{
    public static void Ask()
    {
        var texts = LocalizationManager.Instance;
        string hint = texts.GetString("UIBackBattleAdTip");
        PopupWindowManager.Instance.ShowTwoButtonTipPro(hint, "", texts.GetString("OK"), texts.GetString("No"), static () =>
        {
            AdSdkManager.Instance.OnSuccessWatch = Reward;
            AdSdkManager.Instance.PlayAd(AdType.RewardVideo);
        });
    }

    // The video pays for the return, not one of the hero's own.
    private static void Reward()
    {
        var run = PlayerData.Instance;
        run.Hero.BackBeforeBattleNum++;
        if (RunRoads.ReadBeforeBattle())
        {
            run.Hero.WatchAdNum++;
            run.SaveData();
        }
        else
        {
            run.Hero.BackBeforeBattleNum--;
        }
    }
}
