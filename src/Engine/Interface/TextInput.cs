/*
 * Edits a single line of text from typed characters, the clipboard and the input method, and draws
 * it with a blinking caret into a label. Selection gives it focus and makes it the input's text
 * target; while focused, its frame hook inserts what was typed, then handles the editing keys,
 * then redraws. Edits go through the Text setter, which enforces the limit, keeps the caret in
 * range, tells the listeners and redraws. Being deselected or disabled ends the focus.
 */
namespace Dusmere.Engine;

using System;

/// <summary>One line to type into, with the system's input method for Chinese.</summary>
public class TextInput : Control, ISelect, IDeselect, ISelectedFrame, IPointerClick
{
    private string text = "";
    /// <summary>
    /// Counts UTF-16 units from 0 to text.Length; Insert moves it past the old end just before the
    /// setter stores the longer text.
    /// </summary>
    private int caret;
    /// <summary>
    /// What the label was last given; null until then, so the first Show with a live label draws.
    /// </summary>
    private (string Text, string Composing, int Caret, bool IsCaretShown, bool IsFocused)? drawn;

    public TextInput() => Lifts = false;

    public override CursorShape Cursor => CursorShape.Text;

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
            string wanted = Limit > 0 ? Start(value, Limit) : value;
            if (wanted != text)
            {
                text = wanted;
                // A shorter text must not leave the caret beyond its end, and listeners find both
                // already settled.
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
        Input.Current.Compose("");
        // Another field may have become the target already; that one must keep its place.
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

        var input = Input.Current;
        Insert(input.Typed);

        // What the input method puts together takes these keys for itself.
        if (input.Composing.Length == 0)
        {
            Edit(input);
        }

        Show();
    }

    protected internal override void OnCreated()
    {
        base.OnCreated();
        if (Label.IsAlive())
        {
            Label.Layout.IsRich = false;
            // Show compares the text's width with the label's, which needs the text on one
            // unwrapped line.
            Label.Wraps = false;
        }

        Show();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        OnDeselect();
    }

    private void Edit(Input input)
    {
        if (input.IsHeld(Key.Control) && Host.Current is { } host)
        {
            if (input.WentDown(Key.V))
            {
                Insert(host.Clipboard);
            }
            else if (input.WentDown(Key.C) && text.Length > 0)
            {
                // There is no partial selection, so the whole text is copied; an empty field
                // leaves the clipboard as it was.
                host.Clipboard = text;
            }
        }

        if (input.WasStruck(Key.Backspace) && caret > 0)
        {
            int end = caret;
            // The caret moves first because the Text setter already draws it: "abc" with caret 2
            // becomes "ac" with caret 1.
            caret = Beside(-1);
            Text = text.Remove(caret, end - caret);
        }

        if (input.WasStruck(Key.Delete))
        {
            // At the end of the text Beside(1) equals the caret, so nothing is removed.
            Text = text.Remove(caret, Beside(1) - caret);
        }

        caret = input.WentDown(Key.Home) ? 0
            : input.WentDown(Key.End) ? text.Length
            : input.WasStruck(Key.Left) ? Beside(-1)
            : input.WasStruck(Key.Right) ? Beside(1)
            : caret;
        if (input.Take(Key.Enter))
        {
            Submitted.Invoke(text);
        }
    }

    /// <summary>The place one character before or after the caret; rare characters are two units long.</summary>
    private int Beside(int step)
    {
        // With a two-unit character at units 1 and 2 and the caret at 3, a step back lands on 2,
        // inside the pair, and goes on to 1.
        int at = Math.Clamp(caret + step, 0, text.Length);
        return at > 0 && at < text.Length && char.IsSurrogatePair(text[at - 1], text[at]) ? at + step : at;
    }

    /// <summary>The beginning of a text, without half a character at its end.</summary>
    private static string Start(string of, int length) =>
        of.Length <= length ? of : of[..(length > 0 && char.IsHighSurrogate(of[length - 1]) ? length - 1 : length)];

    /// <summary>Puts a text at the caret: what is typed or pasted becomes one line.</summary>
    private void Insert(string added)
    {
        if (added.Length == 0)
        {
            return;
        }

        added = string.Concat(Array.FindAll(added.ToCharArray(), static character => !char.IsControl(character)));
        // With Limit 5 and three units present, "wxyz" is cut to "wx"; a full field takes nothing.
        added = Limit > 0 ? Start(added, Math.Max(0, Limit - text.Length)) : added;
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
        // The caret shows for the first 0.6 of every second: at 12.3 it is there, at 12.7 it is
        // not.
        bool isCaretShown = IsFocused && Object.Loop.Clock.UnscaledNow % 1 < 0.6;
        if (drawn == (text, composing, caret, isCaretShown, IsFocused))
        {
            return;
        }

        drawn = (text, composing, caret, isCaretShown, IsFocused);
        string shown = composing.Length > 0 ? text.Insert(caret, composing) : text;
        // Text "ab", caret 1 and composing "xy" give "axyb" and place 3, drawn as "axy|b".
        int place = caret + composing.Length;
        Label.Text = isCaretShown ? string.Concat(shown.AsSpan(0, place), "|", shown.AsSpan(place)) : shown;

        // A text longer than its line shows its end.
        Label.Align = Label.TextSize.X > Label.Object.GetOrAddRect().Width ? TextAlignment.Right : TextAlignment.Left;
        Hint.OrNone()?.SetActive(shown.Length == 0 && !IsFocused);
    }
}
