namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Events;

/// <summary>A text in the scene that shows the text of a key; a missing text shows nothing.</summary>
public sealed class LocalizedWorldText : SceneText
{
    private object?[] paras = [];

    public string LanguageKey { get; set; } = "";

    /// <summary>The page shown of a text with pages.</summary>
    public int currPage { get; private set; } = 1;

    public void SetTextByKey(string? key, params object?[] paras)
    {
        LanguageKey = key ?? "";
        this.paras = paras;
        Text = TextForm.Fill(LocalizationManager.Instance.GetString(key), paras);
    }

    /// <summary>Shows the next page, after the last one the first again.</summary>
    public void UpdatePage()
    {
        currPage = currPage >= Layout.PageCount ? 1 : currPage + 1;
        Layout.Page = currPage;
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
