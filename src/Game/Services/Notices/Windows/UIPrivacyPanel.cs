namespace Dusmere.Game;

/// <summary>Tells what the game stores and what it sends. Whoever changes either changes these texts too.</summary>
[TemplatePath("PopWindow/UIPrivacyPanel")]
public sealed class UIPrivacyPanel : PopupWindow
{
    private const string ToggleDescKey1 = "TogPrivacyDesc1";
    private const string ToggleDescKey2 = "TogPrivacyDesc2";

    public UIPrivacyPanel() => isOpaque = false;

    public TabbedText Tabs { get; set; } = null!;

    protected override void OnStarted()
    {
        var texts = LocalizationManager.Instance;
        Tabs.Show([texts.GetString(ToggleDescKey1), texts.GetString(ToggleDescKey2)]);
    }
}
