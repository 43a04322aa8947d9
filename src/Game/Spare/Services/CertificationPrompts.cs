namespace Dusmere.Game;

using System;
using static Dusmere.Game.CertificationLanguageKey;

/// <summary>What has made the game ask who the player is.</summary>
public enum TriggerCertificationFrom
{
    FirstEnter = 0,
    FromShop = 1,
    FromLimitMaxTime = 2,
    FromLimitTime = 3,
}

/// <summary>The questions and refusals that the limits for minors would put to the player.</summary>
public static class CertificationPrompts
{
    private static LocalizationManager Texts => LocalizationManager.Instance;

    private static Choice Confirm => new("确定", null);

    private static Choice ExitGame => new("退出游戏", WayOut.Take);

    private static Choice Verify => new(Texts.GetString(BtnGotoCertificate), GotoCertificate);

    public static void PopCertificationPanel(this AntiAddictionManager limits, TriggerCertificationFrom type)
    {
        switch (limits.LimitLevel, type)
        {
            case (AntiLevel.None, _):
                Show(TipTitleCertification, Texts.GetString(TipDesc1), Verify, new Choice(Texts.GetString(BtnOpenGuestMode), PlayAsGuest));
                break;
            case (AntiLevel.GuestMode, TriggerCertificationFrom.FromShop):
                Tell(TipDesc2, Confirm, Verify);
                break;
            case (AntiLevel.GuestMode, TriggerCertificationFrom.FromLimitMaxTime):
                Tell(TipDesc5, ExitGame, Verify);
                break;
            case (not AntiLevel.GuestMode, TriggerCertificationFrom.FromShop):
                Tell(TipDesc3, Confirm);
                break;
            case (not AntiLevel.GuestMode, not TriggerCertificationFrom.FirstEnter):
                Tell(TipDesc4, ExitGame);
                break;
        }
    }

    public static void ShowSpendingRule() => Show(
        TipTitleNotice,
        TextForm.Fill(
            Texts.GetString(TipDesc8),
            AccountDataManager.Instance.AccountData.PerMonthTotalConsumption,
            AntiAddictionManager.Instance.GetLimitTotalConsumption()),
        Confirm,
        null);

    private static void GotoCertificate()
    {
        PopupWindowManager.Instance.showPopupWindow<UICertificatePanel>()?.windowCloseListener += static () =>
        {
            AfterClose();
            if (CertificationManager.Instance.HasVerify() && !CertificationManager.Instance.IsAdult())
            {
                Tell(TipDesc7, Confirm);
            }
        };
    }

    private static void PlayAsGuest()
    {
        AntiAddictionManager.Instance.OpenGuestMode();
        Tell(TipDesc6, Confirm);
    }

    private static void AfterClose() => AntiAddictionManager.Instance.ResumeCount();

    private static void Tell(string textKey, Choice left, Choice? right = null) =>
        Show(TipTitleNotice, Texts.GetString(textKey), left, right);

    private static void Show(string titleKey, string text, Choice left, Choice? right) => PopupWindowManager.Instance.ShowTipOnlyChinese(
        Texts.GetString(titleKey), text, left.Caption, right?.Caption ?? "", right is null, left.Then, right?.Then, AfterClose);

    private sealed record Choice(string Caption, Action? Then);
}
