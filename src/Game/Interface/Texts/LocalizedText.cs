namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Events;

/// <summary>An interface text that shows the text of a key and follows the language.</summary>
public class LocalizedText : Label
{
    private object?[] paras = [];

    /// <summary>The language key; a missing text shows the key itself.</summary>
    public string m_languageKey { get; set; } = "";

    /// <summary>Short name of the language key for templates.</summary>
    public string Key { get => m_languageKey; set => m_languageKey = value; }

    /// <summary>Keeps the font whatever the language.</summary>
    public bool CloseAutoChangeFont { get; set; }

    /// <summary>Shows the text of a key; {0}, {1} ... are filled with the arguments, also after a change of language.</summary>
    public void SetTextByKey(string? key, params object?[] paras)
    {
        m_languageKey = key ?? "";
        this.paras = paras;
        if (m_languageKey.Length == 0)
        {
            Text = "";
            Debug.Log("no key: " + key);
            return;
        }

        string text = LocalizationManager.Instance.GetString(m_languageKey);
        Text = text.Length == 0 ? m_languageKey : TextForm.Fill(text, paras);
    }

    public void setFontAssetByLan()
    {
        if (!CloseAutoChangeFont)
        {
            ChangeFontByLanguage(QellExternsion.GetFontNameByLanguage());
        }
    }

    /// <summary>Freezes the text at the simplified-Chinese look.</summary>
    public void CloseFontChange()
    {
        CloseAutoChangeFont = true;
        ChangeFontByLanguage(LanguageFonts.Simplified);
    }

    public void ChangeFontByLanguage(string fontName)
    {
        if (LanguageFonts.IsOne(Font))
        {
            Font = fontName;
        }

        if (m_languageKey.Length > 0)
        {
            SetTextByKey(m_languageKey, paras);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ChangeFontByLanguage(CloseAutoChangeFont ? LanguageFonts.Simplified : QellExternsion.GetFontNameByLanguage());
        this.Listen<LanguageResetEvent>(setFontAssetByLan);
    }
}
