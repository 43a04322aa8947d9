namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>What all confirm boxes share: their buttons close the box first and then answer, so an answer may open the next window.</summary>
internal static class ConfirmBox
{
    public static void Bind(Window box, Button? button, Action? answer)
    {
        button?.Click.RemoveAll();
        button?.Click.Add(() =>
        {
            box.Close();
            answer?.Invoke();
        });
    }

    /// <summary>Writes both captions; an absent caption hides its button and centres the other one.</summary>
    public static void ShowCaptions(Label? yes, Button? ok, string? yesText, Label? no, Button? cancel, string? noText)
    {
        Write(yes, yesText);
        Write(no, noText);
        if (noText is null)
        {
            cancel?.Object.SetActive(false);
            Centre(ok);
        }

        if (yesText is null)
        {
            ok?.Object.SetActive(false);
            Centre(cancel);
        }
    }

    public static void Write(Label? label, string? text)
    {
        if (label is not null)
        {
            label.Text = text ?? "";
        }
    }

    /// <summary>The back key answers like the button that refuses; a box that only tells something is closed.</summary>
    public static bool AnswerBackKey(Button? no, Button? ok)
    {
        Button? button = no is { Object.ActiveSelf: true } ? no : ok;
        button?.Click.Invoke();
        return true;
    }

    private static void Centre(Button? button)
    {
        if (button?.Object.Rect is { } rect)
        {
            rect.AnchoredPosition = new Vector2(0, rect.AnchoredPosition.Y);
        }
    }
}
