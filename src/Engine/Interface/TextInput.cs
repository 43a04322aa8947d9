namespace Dusmere.Engine;

using System;

/// <summary>One line to type into, with the system's input method for Chinese.</summary>
public class TextInput : Control, ISelect, IDeselect, ISelectedFrame, IPointerClick
{
    private string text = "";
    private int caret;
    private (string Text, string Composing, int Caret, bool IsCaretShown, bool IsFocused)? drawn;

    /// <summary>Shows what was typed.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while nothing was typed.</summary>
    public SceneObject? Hint { get; set; }

    /// <summary>Most characters; 0 for any number.</summary>
    public int Limit { get; set; }

    public string Text
    {
        get => text;
        set
        {
            string wanted = Limit > 0 && value.Length > Limit ? value[..Limit] : value;
            if (wanted != text)
            {
                text = wanted;
                caret = Math.Min(caret, text.Length);
                Changed.Invoke(text);
            }

            Show();
        }
    }

    /// <summary>Told after every change.</summary>
    public EventList<string> Changed { get; } = new();

    /// <summary>Told when Enter is pressed.</summary>
    public EventList<string> Submitted { get; } = new();

    public bool IsFocused { get; private set; }

    public void OnSelect()
    {
        if (IsUsable)
        {
            IsFocused = true;
            caret = text.Length;
            Input.Current.TextTarget = this;
            Show();
        }
    }

    public void OnDeselect()
    {
        IsFocused = false;
        if (Input.Current.TextTarget == this)
        {
            Input.Current.TextTarget = null;
        }

        Show();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
    }

    public void OnSelectedFrame()
    {
        if (!IsFocused)
        {
            return;
        }

        Input input = Input.Current;
        if (input.Typed.Length > 0)
        {
            Insert(input.Typed.ReplaceLineEndings(""));
        }

        if (input.WentDown(Key.Backspace) && caret > 0)
        {
            caret--;
            Text = text.Remove(caret, 1);
        }

        if (input.WentDown(Key.Delete) && caret < text.Length)
        {
            Text = text.Remove(caret, 1);
        }

        int wanted = input.WentDown(Key.Home) ? 0
            : input.WentDown(Key.End) ? text.Length
            : caret + (input.WentDown(Key.Right) ? 1 : 0) - (input.WentDown(Key.Left) ? 1 : 0);
        caret = Math.Clamp(wanted, 0, text.Length);
        if (input.Take(Key.Enter))
        {
            Submitted.Invoke(text);
        }

        Show();
    }

    protected internal override void OnCreated()
    {
        base.OnCreated();
        if (Label.IsAlive())
        {
            Label.Layout.IsRich = false;
            Label.Wraps = false;
        }

        Show();
    }

    protected internal override void OnDisabled() => OnDeselect();

    private void Insert(string added)
    {
        int room = Limit > 0 ? Math.Max(0, Limit - text.Length) : added.Length;
        added = added[..Math.Min(room, added.Length)];
        int at = caret;
        caret += added.Length;
        Text = text.Insert(at, added);
    }

    private void Show()
    {
        if (!Label.IsAlive())
        {
            return;
        }

        string composing = IsFocused ? Input.Current.Composing : "";
        bool isCaretShown = IsFocused && Object.Loop.Clock.UnscaledNow % 1 < 0.6;
        if (drawn == (text, composing, caret, isCaretShown, IsFocused))
        {
            return;
        }

        drawn = (text, composing, caret, isCaretShown, IsFocused);
        string shown = composing.Length > 0 ? text.Insert(caret, composing) : text;
        int place = caret + composing.Length;
        Label.Text = isCaretShown ? string.Concat(shown.AsSpan(0, place), "|", shown.AsSpan(place)) : shown;

        // A text longer than its line shows its end.
        Label.Align = Label.TextSize.X > Label.Object.GetOrAddRect().Width ? TextAlignment.Right : TextAlignment.Left;
        Hint.OrNone()?.SetActive(shown.Length == 0 && !IsFocused);
    }
}
