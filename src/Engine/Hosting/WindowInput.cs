/*
 * Turns SDL's window events into calls on the shared Input, and carries what the game wants back
 * to the window. Read takes one event at a time and only queues it: Input replays the queue in
 * order at the start of the next frame. Follow goes the other way, reading the hovered cursor and
 * the text target from Input and passing on to SDL what differs from the remembered state.
 * Positions pass through the pixel density in both directions, since SDL reports window units and
 * Screen works in pixels.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.Numerics;
using SDL;
using static SDL.SDL3;

/// <summary>Tells the game what the mouse and the keyboard do in a window.</summary>
internal sealed unsafe class WindowInput(SDL_Window* window)
{
    private static readonly FrozenDictionary<SDL_Keycode, Key> Keys = Map();

    private readonly Input input = Input.Current;
    /// <summary>
    /// Made on first use and kept by shape. Held as nint because a pointer type can't be a type
    /// argument.
    /// </summary>
    private readonly Dictionary<CursorShape, nint> cursors = [];
    /// <summary>
    /// Starts as Arrow, the zero value, so the system's own cursor stays until something else is
    /// hovered.
    /// </summary>
    private CursorShape cursor;
    private bool isTyping;
    private SDL_Rect typedAt;

    public void Read(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            // These two cases must stand before the general mouse cases. When touch may act as the
            // mouse, their guards fail and the event falls to the cases below.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when !input.IsTouchMouse && happened.motion.which == SDL_TOUCH_MOUSEID:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                when !input.IsTouchMouse && happened.button.which == SDL_TOUCH_MOUSEID:
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Move(happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // A queued press carries no point of its own, so the move has to go in first for
                // the click to land where the button changed.
                Move(happened.button.x, happened.button.y);
                Press((int)happened.button.Button, happened.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.TurnWheel(happened.wheel.y);
                break;
            // Keys missing from the map match no case and are dropped. Repeats of a held key do
            // pass: Input tells them from a first press.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when Keys.TryGetValue(happened.key.key, out var down):
                input.PressKey(down);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when Keys.TryGetValue(happened.key.key, out var up):
                input.ReleaseKey(up);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                // Replaces the unfinished text, where Type appends; an empty one clears it.
                input.Compose(happened.edit.GetText() ?? "");
                break;
        }
    }

    /// <summary>Shapes the cursor, and switches the system's input method with the text input that is typed into.</summary>
    public void Follow()
    {
        ShowCursor(input.Pointer.Hover.Cursor);
        bool isWanted = input.TextTarget is not null;
        // Only a change reaches SDL. Going from one text input straight to another keeps the input
        // method running, and just its place moves.
        if (isWanted != isTyping)
        {
            isTyping = isWanted;
            if (isWanted)
            {
                SDL_StartTextInput(window);
            }
            else
            {
                SDL_StopTextInput(window);
            }
        }

        if (input.TextTarget is { } target)
        {
            ShowPlace(target.Object);
        }
    }

    /// <summary>The cursors go when the system's video is shut down.</summary>
    private void ShowCursor(CursorShape shape)
    {
        if (shape == cursor)
        {
            return;
        }

        cursor = shape;
        if (!cursors.TryGetValue(shape, out nint made))
        {
            made = cursors[shape] = (nint)SDL_CreateSystemCursor(shape switch
            {
                CursorShape.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                CursorShape.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
        }

        SDL_SetCursor((SDL_Cursor*)made);
    }

    /// <summary>Tells the input method where the text stands: its choice of characters opens beside it.</summary>
    private void ShowPlace(SceneObject target)
    {
        if (target.Rect is not { } rect || Picking.CameraOf(target) is not { } camera)
        {
            return;
        }

        float density = SDL_GetWindowPixelDensity(window);
        var low = Point(rect.Min);
        var high = Point(rect.Max);
        // Window y grows downward, so the upper corner has the smaller y. Corners low (100, 300)
        // and high (300, 260) give x 100, y 260, width 200, height 40.
        var place = new SDL_Rect { x = (int)low.X, y = (int)high.Y, w = (int)(high.X - low.X), h = (int)(low.Y - high.Y) };
        if ((place.x, place.y, place.w, place.h) != (typedAt.x, typedAt.y, typedAt.w, typedAt.h))
        {
            typedAt = place;
            SDL_SetTextInputArea(window, &place, 0);
        }

        Vector2 Point(Vector2 local)
        {
            var seen = camera.WorldToScreen(target.ToWorld(new Vector3(local, 0)));
            return Screen.Current.ToWindow(seen.X, seen.Y) / density;
        }
    }

    /// <summary>
    /// The reverse of Point: at density 2, window units (100, 50) become pixels (200, 100) before
    /// Screen converts them.
    /// </summary>
    private void Move(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        input.MovePointer(Screen.Current.FromWindow(x * density, y * density));
    }

    /// <summary>
    /// SDL counts 1 as left and 3 as right; other buttons, such as 2 for the middle, do nothing.
    /// </summary>
    private void Press(int button, bool isDown)
    {
        switch (button, isDown)
        {
            case (1, true):
                input.PressPointer();
                break;
            case (1, false):
                input.ReleasePointer();
                break;
            case (3, true):
                input.PressSecondary();
                break;
            case (3, false):
                input.ReleaseSecondary();
                break;
        }
    }

    private static FrozenDictionary<SDL_Keycode, Key> Map()
    {
        var map = new Dictionary<SDL_Keycode, Key>
        {
            [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
            [SDL_Keycode.SDLK_KP_4] = Key.Keypad4,
            [SDL_Keycode.SDLK_KP_8] = Key.Keypad8,
            [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
            [SDL_Keycode.SDLK_RETURN] = Key.Enter,
            [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
            [SDL_Keycode.SDLK_TAB] = Key.Tab,
            [SDL_Keycode.SDLK_SPACE] = Key.Space,
            [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
            [SDL_Keycode.SDLK_DELETE] = Key.Delete,
            [SDL_Keycode.SDLK_LEFT] = Key.Left,
            [SDL_Keycode.SDLK_RIGHT] = Key.Right,
            [SDL_Keycode.SDLK_UP] = Key.Up,
            [SDL_Keycode.SDLK_DOWN] = Key.Down,
            [SDL_Keycode.SDLK_HOME] = Key.Home,
            [SDL_Keycode.SDLK_END] = Key.End,
            [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
            [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
            [SDL_Keycode.SDLK_LSHIFT] = Key.Shift,
            [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
            [SDL_Keycode.SDLK_LCTRL] = Key.Control,
            [SDL_Keycode.SDLK_RCTRL] = Key.Control,
            [SDL_Keycode.SDLK_LALT] = Key.Alt,
            [SDL_Keycode.SDLK_RALT] = Key.Alt,
        };
        if (OperatingSystem.IsMacOS())
        {
            // There the command key copies and pastes.
            map[SDL_Keycode.SDLK_LGUI] = map[SDL_Keycode.SDLK_RGUI] = Key.Control;
        }

        // Counts on both enums running from A to Z without a gap: step 2 pairs SDLK_C with Key.A +
        // 2.
        for (int i = 0; i < 26; i++)
        {
            map[Later(SDL_Keycode.SDLK_A, i)] = Key.A + i;
        }

        for (int i = 0; i < 10; i++)
        {
            map[Later(SDL_Keycode.SDLK_0, i)] = Key.Digit0 + i;
        }

        // Stops at F12 because SDL's codes for F13 and above don't follow on from it.
        for (int i = 0; i < 12; i++)
        {
            map[Later(SDL_Keycode.SDLK_F1, i)] = Key.F1 + i;
        }

        return map.ToFrozenDictionary();

        static SDL_Keycode Later(SDL_Keycode first, int steps) => (SDL_Keycode)((uint)first + (uint)steps);
    }
}
