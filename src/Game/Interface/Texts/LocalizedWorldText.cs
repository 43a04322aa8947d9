namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Events;

/// <summary>A text in the scene that shows the text of a key; a missing text shows nothing.</summary>
public sealed partial class LocalizedWorldText : SceneText
{
    private object?[] paras = [];

    public string LanguageKey { get; set; } = "";

    public void SetTextByKey(string? key, params object?[] paras)
    {
        LanguageKey = key ?? "";
        this.paras = paras;
        Text = TextForm.Fill(LocalizationManager.Instance.GetString(key), paras);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Refresh();
        this.Listen<LanguageResetEvent>(OnLanguageReset);
    }

    private void OnLanguageReset(LanguageResetEvent e) => Refresh();

    private void Refresh()
    {
        if (LanguageKey.Length > 0)
        {
            SetTextByKey(LanguageKey, paras);
        }
    }
}
