namespace Dusmere.Engine;

using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

/// <summary>Runs a game in a desktop window, drawn by the graphics card.</summary>
public sealed unsafe class WindowHost : Host
{
    private const int FramesBetweenPurges = 60;

    /// <summary>Bytes of unpacked pictures that wait for their way to the graphics card: enough for a page of a film.</summary>
    private const long UnpackedLimit = 14L << 20;

    /// <summary>Below this size the smallest texts cannot be read.</summary>
    private const int SmallestWidth = 852;
    private const int SmallestHeight = 480;

    private const int IconSize = 128;

    /// <summary>
    /// A text that grows or turns is a new font in every frame, and a Chinese one takes 75 kB of which the cache knows nothing.
    /// </summary>
    private const int FontSizesKept = 128;

    /// <summary>The part of a frame that may go into bringing new pictures to the graphics card.</summary>
    private const double PartForPictures = 0.9;

    private const double FrameTime = 1.0 / FrameRate;
    private const uint RendererName = 0x1F01;

    /// <summary>Within this time, several calls to end the game count as one.</summary>
    private static readonly TimeSpan TimeToHear = TimeSpan.FromSeconds(1);

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRContext graphics;
    private readonly WindowInput input;
    private readonly WindowPlace place;
    private readonly bool isSteady;
    private readonly int framesPerPicture;
    private readonly bool isDrawnByProcessor;

    /// <summary>Where the window's place is kept; none when nobody plays, and for a start with a size of its own.</summary>
    private readonly string? stateFile;
    private readonly WindowState? lastState;
    private readonly bool beganFullScreen;
    private readonly PosixSignalRegistration[] shutdowns = [];
    private GRBackendRenderTarget? target;
    private SKSurface? surface;
    private long last = Stopwatch.GetTimestamp();
    private FramePace pace;
    private bool isHidden;
    private bool? keepsPixels;

    /// <summary>The window was brought to another screen, perhaps by a hand that still holds it.</summary>
    private bool hasChangedScreen;

    /// <summary>When the system first called for the end; 0: not yet.</summary>
    private long firstCall;

    public WindowHost(string title, StartOptions options)
        : base(options)
    {
        isSteady = options.IsAutomatic && !options.IsRealTime;
        framesPerPicture = options["fast"] is null ? 1 : FrameRate / 2;
        NativeHeap.GiveBackLargeBlocks();

        // Software OpenGL takes a thread for every core; beyond a few, they spend their time waiting for each other.
        SDL_setenv_unsafe("LP_NUM_THREADS", Math.Min(3, Environment.ProcessorCount).ToString(CultureInfo.InvariantCulture), overwrite: 0);
        try
        {
            // A card game lets the screen go dark like any other program.
            SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
            SDL_SetAppMetadata(title, (Utf8String)(string?)null, nameof(Dusmere));
            if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            {
                throw new NoDisplayException(SDL_GetError() ?? "no reason given", hasScreen: false);
            }

            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
            var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL
                | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
                | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
            window = SDL_CreateWindow(title, options.Size.Width, options.Size.Height, flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
            context = window is null ? null : SDL_GL_CreateContext(window);
            if (context is null)
            {
                throw new NoDisplayException(SDL_GetError() ?? "no reason given", hasScreen: true);
            }

            SDL_GL_SetSwapInterval(isSteady ? 0 : 1);

            // Asked for EGL's functions, a GLX driver answers with some that crash.
            using var functions = GRGlInterface.Create(
                static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            graphics = GRContext.CreateGl(functions) ?? throw new NoDisplayException("its OpenGL is too old", hasScreen: true);
            SKGraphics.SetResourceCacheTotalByteLimit(UnpackedLimit);
            SKGraphics.SetFontCacheCountLimit(FontSizesKept);
            isDrawnByProcessor = IsDrawnByProcessor();

            // Without a graphics card its memory is the computer's.
            graphics.SetResourceCacheLimit(isDrawnByProcessor ? 56L << 20 : 256L << 20);
            pace = new FramePace(1, 2 * FrameTime);

            place = new WindowPlace(
                window, new SKSizeI(Math.Min(SmallestWidth, options.Size.Width), Math.Min(SmallestHeight, options.Size.Height)));
            stateFile = options.IsAutomatic || options["size"] is not null ? null : Path.Combine(DataFolder.Current, "window");
            lastState = stateFile is null ? null : WindowState.Read(stateFile);
            beganFullScreen = options.IsFullScreen || (lastState is { IsFullScreen: true } && options["windowed"] is null);
            if (lastState is { } left)
            {
                place.Restore(left with { IsFullScreen = beganFullScreen });
            }
            else if (stateFile is not null && !isDrawnByProcessor)
            {
                place.FillMostOfScreen();
            }

            place.IsFullScreen = beganFullScreen;
            place.Show();
            FollowScreen();
        }
        catch
        {
            Close();
            base.Dispose();
            throw;
        }

        Renderer.Current.Graphics = graphics;
        ChooseEditions();
        Loop.Scenes.Loaded += _ => Sweep();
        input = new WindowInput(window);
        if (!isSteady)
        {
            Audio.Current.Open();

            // A computer that is switched off ends the game like the button of the window, and so does a terminal.
            shutdowns = Array.ConvertAll(
                [PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT], signal => PosixSignalRegistration.Create(signal, End));
        }
    }

    public override bool IsFullScreen
    {
        get => place.IsFullScreen;
        set
        {
            place.IsFullScreen = value;
            KeepState();
        }
    }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    protected override bool IsPlayed => !isSteady;

    /// <summary>Shows a text in a box of the system, which needs neither a game nor its fonts. Without a display nothing happens.</summary>
    public static void ShowComplaint(string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, nameof(Dusmere), text, null);

    public override void OpenAddress(string address)
    {
        if (!Options.IsAutomatic)
        {
            SDL_OpenURL(address);
        }
    }

    public override void ShowIcon(string set, string name)
    {
        if (SpriteSets.Current.Get(set, name) is not { } picture)
        {
            return;
        }

        using var pixels = new SKBitmap(IconSize, IconSize, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using (var drawn = SKSurface.Create(new SKImageInfo(IconSize, IconSize)))
        {
            drawn.Canvas.DrawImage(
                picture.Image, picture.Source, SKRect.Create(IconSize, IconSize), new SKSamplingOptions(SKCubicResampler.Mitchell));
            drawn.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        }

        var icon = SDL_CreateSurfaceFrom(IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    public override void Dispose()
    {
        Array.ForEach(shutdowns, static shutdown => shutdown.Dispose());
        KeepState();

        // The game goes first: its pictures lie on the graphics card.
        base.Dispose();
        Close();
    }

    protected override void Turn()
    {
        ReadEvents();
        long now = Stopwatch.GetTimestamp();
        double seconds = isSteady ? FrameTime : Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        last = now;
        if (isSteady)
        {
            Game.Get<WorkerPool>().WaitUntilIdle();
        }

        Advance(seconds);
        input.Follow();
        if (!isHidden && Loop.Clock.FrameCount % framesPerPicture == 0)
        {
            Draw();
        }

        if (Loop.Clock.FrameCount % FramesBetweenPurges == 0)
        {
            if (!Renderer.Current.IsWaiting)
            {
                SKGraphics.PurgeResourceCache();
            }

            Renderer.Current.ForgetPictures(Unpacker.PictureRest);
        }

        Loop.EndFrame();
        if (!isSteady)
        {
            WaitForNextFrame();
        }
    }

    /// <summary>
    /// The game may ask before it ends, for it can't save, or it hangs. A second call, more than a second after the first, ends it at once.
    /// </summary>
    private void End(PosixSignalContext signal)
    {
        long first = Interlocked.CompareExchange(ref firstCall, Stopwatch.GetTimestamp(), 0);
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        signal.Cancel = first == 0 ? SDL_PushEvent(&quit) : Stopwatch.GetElapsedTime(first) < TimeToHear;
    }

    /// <summary>The last scene's pictures make room before those of the new one come.</summary>
    private void Sweep()
    {
        Renderer.Current.ForgetPictures(rest: 0);
        graphics.PurgeUnlockedResources(scratchResourcesOnly: false);
        NativeHeap.Sweep();
    }

    /// <summary>Without a graphics card, pixels that a small window cannot show would still cost memory and time.</summary>
    private void ChooseEditions() => SpriteSets.Current.AreSmall = isDrawnByProcessor && Screen.Current.PixelsPerUnit <= 1;

    private void ReadEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    CloseWindow();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    isHidden = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    isHidden = false;
                    Renderer.Current.ForgetFrame();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                    place.ForgetFullScreen();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                    if (stateFile is not null)
                    {
                        place.FitScreen();
                        hasChangedScreen = true;
                    }

                    FollowScreen();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_ENTER or SDL_EventType.SDL_EVENT_MOUSE_MOTION when hasChangedScreen:
                    // Some window managers give a window no other size while it is dragged. Now it has been let go.
                    hasChangedScreen = false;
                    place.FitScreen();
                    break;
                case SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED:
                case SDL_EventType.SDL_EVENT_DISPLAY_USABLE_BOUNDS_CHANGED:
                    if (stateFile is not null)
                    {
                        place.ReturnToScreen();
                    }

                    FollowScreen();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    HasFocus = true;
                    FollowScreen();
                    if (!isSteady)
                    {
                        // Whoever has seen to his sound comes back to hear it.
                        Audio.Current.Renew();
                    }

                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    HasFocus = false;
                    FollowScreen();
                    Input.Current.ReleaseAll();
                    break;
                case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !isSteady:
                    Audio.Current.Open();
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(happened.key):
                    IsFullScreen = !IsFullScreen;
                    break;
                default:
                    input.Read(happened);
                    break;
            }
        }
    }

    /// <summary>Without a graphics card, half the frames leave the rest of the computer room to work.</summary>
    private static bool IsDrawnByProcessor()
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        string name = Marshal.PtrToStringUTF8(getString(RendererName)) ?? "";
        return Array.Exists(["llvmpipe", "softpipe", "Software", "Basic Render"], name.Contains);
    }

    private static bool IsFullScreenKey(in SDL_KeyboardEvent key) =>
        !key.repeat
        && (key.key == SDL_Keycode.SDLK_F11 || (key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0));

    private void Draw()
    {
        int width;
        int height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width < 1 || height < 1)
        {
            return;
        }

        if (surface is null || target is null || target.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, SKColorType.Rgba8888.ToGlSizedFormat()));
            surface = SKSurface.Create(graphics, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
            Screen.Current.Resize(width, height);
            ChooseEditions();
            Renderer.Current.ForgetFrame();
        }

        if (surface is null)
        {
            return;
        }

        if (IsPlayed && !Renderer.Current.IsReady(PartForPictures * pace.Seconds))
        {
            return;
        }

        if (keepsPixels ??= isDrawnByProcessor && KeepsPixels(surface))
        {
            Renderer.Current.DrawChanges(surface.Canvas, refreshes: true);
        }
        else
        {
            Renderer.Current.Draw(surface.Canvas);
        }

        Show(surface);
    }

    private void Show(SKSurface drawn)
    {
        drawn.Flush();
        graphics.Submit();
        SDL_GL_SwapWindow(window);
    }

    /// <summary>OpenGL doesn't promise that a frame is still there after it was shown. Tried with two shades of black.</summary>
    private bool KeepsPixels(SKSurface tried)
    {
        using var pixel = new SKBitmap(1, 1);
        foreach (var shade in (SKColor[])[new(0, 0, 1), new(0, 0, 2)])
        {
            tried.Canvas.Clear(shade);
            Show(tried);
            if (!tried.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, 0, 0) || pixel.GetPixel(0, 0) != shade)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Takes the pace of the screen on which the window lies. Behind other windows half of it is enough.</summary>
    private void FollowScreen()
    {
        if (isSteady || isDrawnByProcessor)
        {
            return;
        }

        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        var whole = FramePace.Of(mode is null ? 0 : mode->refresh_rate);
        pace = HasFocus ? whole : whole.Halved();
        SDL_GL_SetSwapInterval(pace.Beats);
    }

    /// <summary>Full screen that an option asked for is for this start alone.</summary>
    private void KeepState()
    {
        if (stateFile is not null)
        {
            var state = place.State;
            state = state.IsFullScreen == beganFullScreen ? state with { IsFullScreen = lastState is { IsFullScreen: true } } : state;
            state.Write(stateFile);
        }
    }

    /// <summary>Some drivers don't wait for the screen, or for one beat only.</summary>
    private void WaitForNextFrame()
    {
        double rest = pace.Seconds - 0.0005 - Stopwatch.GetElapsedTime(last).TotalSeconds;
        if (rest > 0.001)
        {
            Thread.Sleep((int)(rest * 1000));
        }
    }

    private void Close()
    {
        surface?.Dispose();
        target?.Dispose();
        graphics?.Dispose();
        if (context is not null)
        {
            SDL_GL_DestroyContext(context);
        }

        if (window is not null)
        {
            SDL_DestroyWindow(window);
        }

        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
