namespace Dusmere.Engine;

using System.Collections.Generic;
using System.Numerics;
using System.Text;

/// <summary>
/// Keys, typed text and the pointer. The host reports what happens as it happens; at the beginning of the next frame it is
/// told to the game, in order. The left mouse button is the one finger.
/// </summary>
public sealed class Input
{
    private readonly List<(Change Kind, Vector2 Point, Key Key)> changes = [];
    private readonly HashSet<Key> held = [];
    private readonly HashSet<Key> wentDown = [];
    private readonly HashSet<Key> struck = [];
    private readonly HashSet<Key> taken = [];
    private readonly StringBuilder arrived = new();
    private int shownFrame = -1;

    public Input()
    {
        var loop = GameLoop.Current;
        Pointer = new Pointer(loop);
        loop.BeforeHooks += () => Tell(loop.Clock.FrameCount);
    }

    private enum Change
    {
        Move,
        Press,
        Release,
        SecondaryPress,
        SecondaryRelease,
        Wheel,
        KeyDown,
        KeyUp,
        LetGo,
    }

    public static Input Current => GameContext.Current.Get<Input>();

    public Pointer Pointer { get; }

    /// <summary>A finger on a touch screen acts as the mouse.</summary>
    public bool IsTouchMouse { get; set; } = true;

    /// <summary>Held right mouse button.</summary>
    public bool IsSecondaryHeld { get; private set; }

    /// <summary>What was typed since the last frame, ready-made by the system's input method.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>What the system's input method is still putting together.</summary>
    public string Composing { get; private set; } = "";

    /// <summary>The text input that wants to be typed into: the host shows the system's input method for it.</summary>
    public TextInput? TextTarget { get; internal set; }

    public bool IsHeld(Key key) => held.Contains(key);

    /// <summary>Whether a key went down in this frame. Holding it is one press: Escape must not close window after window.</summary>
    public bool WentDown(Key key) => wentDown.Contains(key);

    /// <summary>Whether a key went down in this frame or was repeated by the keyboard while held: for editing text.</summary>
    public bool WasStruck(Key key) => struck.Contains(key);

    /// <summary>The same for one taker only: who gets true has the press, and later askers get false.</summary>
    public bool Take(Key key) => wentDown.Contains(key) && taken.Add(key);

    /// <summary>Reports the pointer's place in pixels of <see cref="Screen"/>, origin lower left.</summary>
    public void MovePointer(Vector2 point)
    {
        if (changes.Count > 0 && changes[^1].Kind == Change.Move)
        {
            changes.RemoveAt(changes.Count - 1);
        }

        changes.Add((Change.Move, point, default));
    }

    public void PressPointer() => changes.Add((Change.Press, default, default));

    public void ReleasePointer() => changes.Add((Change.Release, default, default));

    public void PressSecondary() => changes.Add((Change.SecondaryPress, default, default));

    public void ReleaseSecondary() => changes.Add((Change.SecondaryRelease, default, default));

    public void TurnWheel(float turns) => changes.Add((Change.Wheel, new Vector2(0, turns), default));

    public void PressKey(Key key) => changes.Add((Change.KeyDown, default, key));

    public void ReleaseKey(Key key) => changes.Add((Change.KeyUp, default, key));

    public void Type(string text) => arrived.Append(text);

    public void Compose(string text) => Composing = text;

    /// <summary>Lets go of everything, without a click: the window has lost the focus.</summary>
    public void ReleaseAll() => changes.Add((Change.LetGo, default, default));

    private void Tell(int frame)
    {
        if (shownFrame == frame)
        {
            return;
        }

        shownFrame = frame;
        wentDown.Clear();
        struck.Clear();
        Pointer.BeginFrame();
        taken.Clear();
        Typed = "";
        if (arrived.Length > 0)
        {
            Typed = arrived.ToString();
            arrived.Clear();
        }

        int count = changes.Count;
        for (int i = 0; i < count; i++)
        {
            (var kind, var point, var key) = changes[i];
            switch (kind)
            {
                case Change.Move:
                    Pointer.Move(point);
                    break;
                case Change.Press:
                    Pointer.Press();
                    break;
                case Change.Release:
                    Pointer.Release();
                    break;
                case Change.SecondaryPress:
                    IsSecondaryHeld = true;
                    break;
                case Change.SecondaryRelease:
                    IsSecondaryHeld = false;
                    break;
                case Change.Wheel:
                    Pointer.Turn(point.Y);
                    break;
                case Change.KeyDown:
                    struck.Add(key);
                    if (held.Add(key))
                    {
                        wentDown.Add(key);
                    }

                    break;
                case Change.KeyUp:
                    held.Remove(key);
                    break;
                case Change.LetGo:
                    held.Clear();
                    IsSecondaryHeld = false;
                    Pointer.Release(isClick: false);
                    break;
            }
        }

        changes.RemoveRange(0, count);
        Pointer.Frame();
    }
}
