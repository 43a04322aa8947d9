namespace Dusmere.Game;

/// <summary>Shows what the rules have to say; they know no windows themselves.</summary>
internal static class RuleMessages
{
    public static void Init() => EventCenter.instance.AddListener<UIEventShowTip>(ShowTip);

    /// <summary>Tells of stored data that was found damaged or could not be written.</summary>
    public static void ShowSaveNotices()
    {
        var texts = SaveNotices.Instance.Take().ConvertAll(key => LocalizationManager.Instance.GetString(key));
        if (texts.Count > 0)
        {
            PopupWindowManager.Instance.ShowErrorWindow(string.Join('\n', texts));
        }
    }

    private static void ShowTip(UIEventShowTip e) =>
        PopupWindowManager.Instance.ShowTipStr(TextForm.Fill(LocalizationManager.Instance.GetString(e.Key), e.Arguments));
}
