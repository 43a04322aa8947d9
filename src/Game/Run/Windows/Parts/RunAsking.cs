namespace Dusmere.Game;

using System;

/// <summary>The questions by which a run's windows make sure before they pass an answer on.</summary>
internal static class RunAsking
{
    public static string Text(string key, params object?[] arguments) =>
        TextForm.Fill(LocalizationManager.Instance.GetString(key), arguments);

    public static void AreYouSure(string title, string content, Action yes) =>
        PopupWindowManager.Instance.ShowTwoButtonTipPro(title, content, Text("OK"), Text("No"), yes);

    public static void BeforeGivingUp(Action yes) => AreYouSure(Text("UIGiveUpReward"), "", yes);

    /// <summary>With the hero's purse in sight; <paramref name="pay"/> tells whether he could.</summary>
    public static void BeforePaying(string title, Func<bool> pay) =>
        PopupWindowManager.Instance.showPopupWindow<UITwoButtonInsideWithGold>()?.SetInfo2(
            title, "", Text("OK"), Text("No"), () => AudioManager.Shot(pay() ? "Buy" : "Button"), null);
}
