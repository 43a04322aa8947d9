namespace Dusmere.Engine;

using System;
using SDL;
using static SDL.SDL3;

/// <summary>Where the window stands and how large it is: most of the screen at first, and after a full screen what it was before.</summary>
internal sealed unsafe class WindowPlace(SDL_Window* window)
{
    private const float ShareOfScreen = 0.85f;

    // Set while the screen is filled, also where the window manager knows no full screen and only moves the window.
    private SDL_Rect? before;

    /// <summary>Where it was put last: a window that isn't shown yet still tells its old place.</summary>
    private SDL_Rect? put;

    public bool IsFullScreen
    {
        get => before is not null || SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set
        {
            if (value == IsFullScreen)
            {
                return;
            }

            var old = before;
            before = value && (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) == 0 ? Bounds : null;
            SDL_SetWindowFullscreen(window, value);
            if (old is { } bounds)
            {
                SDL_SyncWindow(window);
                Bounds = bounds;
            }
        }
    }

    private SDL_Rect Bounds
    {
        get
        {
            if (put is { } place && SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_HIDDEN))
            {
                return place;
            }

            SDL_Rect bounds;
            SDL_GetWindowPosition(window, &bounds.x, &bounds.y);
            SDL_GetWindowSize(window, &bounds.w, &bounds.h);
            return bounds;
        }

        set
        {
            put = value;
            SDL_SetWindowSize(window, value.w, value.h);
            SDL_SetWindowPosition(window, value.x, value.y);
            SDL_SyncWindow(window);

            // A plain window manager takes the place for that of the frame, and sets the window below its title.
            var there = Bounds;
            if ((there.x, there.y) != (value.x, value.y))
            {
                SDL_SetWindowPosition(window, (2 * value.x) - there.x, (2 * value.y) - there.y);
            }
        }
    }

    /// <summary>The window manager has ended the full screen on its own.</summary>
    public void ForgetFullScreen() => before = null;

    /// <summary>Makes it as large as its shape allows within most of the screen, but not smaller than it is where that has room.</summary>
    public void FillMostOfScreen()
    {
        SDL_Rect usable;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &usable))
        {
            return;
        }

        float whole = Math.Min(usable.w / Screen.ReferenceWidth, usable.h / Screen.ReferenceHeight);
        float scale = Math.Max(ShareOfScreen * whole, Math.Min(1, whole));
        var (width, height) = ((int)(Screen.ReferenceWidth * scale), (int)(Screen.ReferenceHeight * scale));
        Bounds = new SDL_Rect { x = usable.x + ((usable.w - width) / 2), y = usable.y + ((usable.h - height) / 2), w = width, h = height };
    }
}
