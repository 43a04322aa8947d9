namespace Dusmere.Engine;

using System;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

/// <summary>
/// Where the window stands and how large it is: most of the screen at first, later as it was left, and after a full screen what it
/// was before.
/// </summary>
internal sealed unsafe class WindowPlace
{
    private const float ShareOfScreen = 0.85f;

    private readonly SDL_Window* window;
    private readonly SKSizeI smallest;

    // Set while the screen is filled, also where the window manager knows no full screen and only moves the window.
    private WindowState? before;

    /// <summary>Where it was put last: a window that isn't shown yet still tells its old place.</summary>
    private SKRectI? put;

    /// <summary>How the player has left the window.</summary>
    private WindowState? restored;

    /// <param name="window">Not shown yet.</param>
    /// <param name="smallest">The player can't make it smaller, except on a screen that has less room.</param>
    public WindowPlace(SDL_Window* window, SKSizeI smallest)
    {
        this.window = window;
        this.smallest = smallest;
        LimitSize(SDL_GetDisplayForWindow(window));
    }

    public bool IsFullScreen
    {
        get => before is not null || Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set
        {
            if (value == IsFullScreen)
            {
                return;
            }

            var old = before;
            before = value ? State : null;
            SDL_SetWindowFullscreen(window, value);
            SDL_SyncWindow(window);
            if (old is { } left && !Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
            {
                Restore(left);
            }
        }
    }

    public WindowState State => before is { } left
        ? left with { IsFullScreen = true }
        : new(Bounds, Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), IsFullScreen);

    private bool IsFree => !IsFullScreen && !Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);

    private SKRectI Bounds
    {
        get
        {
            if (put is { } place && Has(SDL_WindowFlags.SDL_WINDOW_HIDDEN))
            {
                return place;
            }

            var (x, y, width, height) = (0, 0, 0, 0);
            SDL_GetWindowPosition(window, &x, &y);
            SDL_GetWindowSize(window, &width, &height);
            return SKRectI.Create(x, y, width, height);
        }

        set
        {
            put = value;
            SDL_SetWindowSize(window, value.Width, value.Height);
            SDL_SetWindowPosition(window, value.Left, value.Top);
            SDL_SyncWindow(window);

            // A plain window manager takes the place for that of the frame, and sets the window below its title.
            var there = Bounds;
            if (there.Location != value.Location)
            {
                SDL_SetWindowPosition(window, (2 * value.Left) - there.Left, (2 * value.Top) - there.Top);
            }
        }
    }

    /// <summary>The window manager has ended the full screen on its own.</summary>
    public void ForgetFullScreen() => before = null;

    /// <summary>Puts the window as the player has left it.</summary>
    public void Restore(in WindowState left)
    {
        restored = left;
        if (left.IsMaximized)
        {
            FillMostOf(ScreenOf(left.Place));
        }
        else
        {
            Take(left.Place);
        }

        if (left.IsFullScreen)
        {
            // The system maximises no window that fills the screen: that waits until it doesn't.
            var place = Bounds;
            IsFullScreen = true;
            before = new WindowState(place, left.IsMaximized, IsFullScreen: false);
        }
        else if (left.IsMaximized)
        {
            SDL_MaximizeWindow(window);
        }
    }

    public void Show()
    {
        if (restored is not { } left || put is not { } place || UsableOf(SDL_GetPrimaryDisplay())?.Contains(place) != false)
        {
            SDL_ShowWindow(window);
            return;
        }

        // Some window managers cut a new window to the first screen, or move it there: on another one it is shown small, and grows.
        IsFullScreen = false;
        SDL_RestoreWindow(window);
        Bounds = SKRectI.Create(place.Left, place.Top, smallest.Width, smallest.Height);
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
        Restore(left);
    }

    /// <summary>Makes it as large as its shape allows within most of the screen, but not smaller than it is where that has room.</summary>
    public void FillMostOfScreen() => FillMostOf(SDL_GetDisplayForWindow(window));

    /// <summary>The player has brought the window to another screen, where there may be less room.</summary>
    public void FitScreen()
    {
        if (IsFree && UsableOf(SDL_GetDisplayForWindow(window)) is { } usable
            && (Bounds.Width > usable.Width || Bounds.Height > usable.Height))
        {
            FillMostOfScreen();
        }
    }

    /// <summary>Its screen has changed or is gone: no part of the window may lie outside.</summary>
    public void ReturnToScreen()
    {
        if (IsFree && (UsableOf(ScreenOf(Bounds)) is not { } usable || !usable.Contains(Bounds)))
        {
            Take(Bounds);
        }
    }

    /// <summary>Stands where it is wanted, unless that place lies on no screen any more.</summary>
    private void Take(SKRectI place)
    {
        var screen = ScreenOf(place);
        if (UsableOf(screen) is { } usable && WindowState.Fit(place, usable) is { } fitting)
        {
            Bounds = fitting;
        }
        else
        {
            FillMostOf(screen);
        }
    }

    private void FillMostOf(SDL_DisplayID screen)
    {
        LimitSize(screen);
        if ((UsableOf(screen) ?? UsableOf(SDL_GetPrimaryDisplay())) is { } usable)
        {
            float whole = Math.Min(usable.Width / Screen.ReferenceWidth, usable.Height / Screen.ReferenceHeight);
            float scale = Math.Max(ShareOfScreen * whole, Math.Min(1, whole));
            var (width, height) = ((int)(Screen.ReferenceWidth * scale), (int)(Screen.ReferenceHeight * scale));
            Bounds = SKRectI.Create(usable.Left + ((usable.Width - width) / 2), usable.Top + ((usable.Height - height) / 2), width, height);
        }
    }

    private void LimitSize(SDL_DisplayID screen)
    {
        var room = UsableOf(screen)?.Size ?? smallest;
        SDL_SetWindowMinimumSize(window, Math.Min(smallest.Width, room.Width), Math.Min(smallest.Height, room.Height));
    }

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    /// <summary>The screen on which a place lies, or the nearest.</summary>
    private static SDL_DisplayID ScreenOf(SKRectI place)
    {
        var wanted = new SDL_Rect { x = place.Left, y = place.Top, w = place.Width, h = place.Height };
        return SDL_GetDisplayForRect(&wanted);
    }

    /// <summary>What the system's bars leave free; none on a screen that is switched off.</summary>
    private static SKRectI? UsableOf(SDL_DisplayID screen)
    {
        SDL_Rect usable;
        return SDL_GetDisplayUsableBounds(screen, &usable) && usable is { w: > 0, h: > 0 }
            ? SKRectI.Create(usable.x, usable.y, usable.w, usable.h)
            : null;
    }
}
