namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// What all confirm boxes share: their buttons close the box first and then answer, so an answer may open the next window.
/// </summary>
internal static class ConfirmBox
{
    public static void Bind(Window box, Button? button, Action? answer)
    {
        button?.Click.AddNewListener(() =>
        {
            // A box answers once, whatever else reaches it in its last frame.
            if (PopupWindowManager.Instance.IsOpen(box))
            {
                box.Close();
                answer?.Invoke();
            }
        });
    }

    /// <summary>Title and message as one text; the title is set off when there are both.</summary>
    public static string Join(string? title, string? message) =>
        string.IsNullOrEmpty(title) || string.IsNullOrEmpty(message) ? title + message : $"{title}\n<size=80%>{message}</size>";

    /// <summary>Writes a text of a box, which takes no room while it is empty.</summary>
    public static void Show(Label? label, string? text)
    {
        label?.Text = text ?? "";
        label?.Object.SetActive(!string.IsNullOrEmpty(text));
    }

    /// <summary>Writes both captions; an absent caption hides its button, and the row centres the other one.</summary>
    public static void ShowCaptions(Label? yes, Button? ok, string? yesText, Label? no, Button? cancel, string? noText)
    {
        yes?.Text = yesText ?? "";
        no?.Text = noText ?? "";
        cancel?.Object.SetActive(noText is not null);
        ok?.Object.SetActive(yesText is not null);
    }

    /// <summary>The back key answers like the button that refuses, or like the only one there is.</summary>
    public static bool AnswerBackKey(Window box, Button? no, Button? ok)
    {
        (no is { Object.ActiveSelf: true } ? no : ok)?.Click.Invoke();
        box.Close();
        return true;
    }
}
