namespace Dusmere.Engine;

using System;
using System.IO;
using System.Linq;
using SkiaSharp;

/// <summary>
/// Drives a game: gives it time, input and a place to draw. Making a host makes the game's <see cref="GameContext"/> and enters
/// it on the calling thread; disposing it ends the game.
/// </summary>
public abstract class Host : IDisposable
{
    /// <summary>Drawn frames a second.</summary>
    public const int FrameRate = 60;

    private readonly GameContext.Scope scope;
    private InputScript? script;
    private string? lastFailure;
    private bool hasFocus = true;

    protected Host(StartOptions options)
    {
        Options = options;
        Game = new GameContext();
        scope = Game.Enter();
        Game.Set(this);
        Game.Set(options);
        if (options.Data is { } folder)
        {
            DataFolder.Current = Path.GetFullPath(folder);
        }

        // Pictures and scripts leave the player's own data alone, unless they name a folder.
        if (options.Data is not null || !options.IsAutomatic)
        {
            var store = new FilePreferenceStore(Path.Combine(DataFolder.Current, "preferences"), isAlone: true);

            // Under its own class too: the folder stays claimed until the end, even when the game goes on with a copy.
            Game.Set(store);
            Game.Set<IPreferenceStore>(store);
        }

        if (options.IsAutomatic)
        {
            ErrorWatch.Begin();
        }

        Loop = GameLoop.Current;
        Screen.Current.Resize(options.Size.Width, options.Size.Height);
        if (options["record"] is { } recording)
        {
            Audio.Current.Record(recording);
        }
    }

    /// <summary>The host of the current game; none in tests that drive the loop by hand.</summary>
    public static Host? Current => GameContext.Current.Find<Host>();

    /// <summary>Raised with the new state when the window gets or loses the focus.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>What closing the window does; without it the game just ends.</summary>
    public Action? Closing { get; set; }

    public GameContext Game { get; }

    public GameLoop Loop { get; }

    public StartOptions Options { get; }

    public bool HasFocus
    {
        get => hasFocus;
        protected set
        {
            if (hasFocus != value)
            {
                hasFocus = value;
                EngineLog.TellAll(FocusChanged, value);
            }
        }
    }

    public virtual bool IsFullScreen { get; set; }

    /// <summary>The text that other programs can paste.</summary>
    public virtual string Clipboard { get; set; } = "";

    public bool IsEnding { get; private set; }

    /// <summary>While a monkey plays, the game's own ways out lead nowhere.</summary>
    internal bool IgnoresQuit { get; set; }

    /// <summary>Whether somebody sits before it and plays.</summary>
    protected virtual bool IsPlayed => false;

    protected int ExitCode { get; private set; }

    /// <summary>
    /// A window where there is a display, else a host without one; that serves only who wants pictures or plays a script.
    /// </summary>
    public static Host Open(string title, StartOptions options)
    {
        if (options.IsHeadless)
        {
            return new HeadlessHost(options);
        }

        try
        {
            return new WindowHost(title, options);
        }
        catch (NoDisplayException) when (options.IsAutomatic && options["windowed"] is null)
        {
            return new HeadlessHost(options);
        }
    }

    /// <summary>Runs the game until it ends; gives the program's exit code, which is 1 after an error that was watched for.</summary>
    public int Run()
    {
        if (Options.Script is { } file)
        {
            script = new InputScript(File.ReadAllText(file), Shoot);
        }

        while (!IsEnding)
        {
            Turn();
            CheckEnd();
        }

        var errors = ErrorWatch.Current?.Unexpected ?? [];
        foreach ((string error, int times) in errors.CountBy(static error => error))
        {
            Console.Error.WriteLine(times == 1 ? $"Unexpected error: {error}" : $"Unexpected error, {times} times: {error}");
        }

        return errors.Count > 0 ? 1 : ExitCode;
    }

    /// <summary>Runs one frame.</summary>
    public void Frame() => Turn();

    /// <summary>Plays commands of an <see cref="InputScript"/>; what goes wrong is thrown.</summary>
    public void Play(string commands)
    {
        var played = new InputScript(commands, Shoot);
        while (!played.IsDone)
        {
            played.Step();
            Turn();
        }

        if (played.Failure is { } failure)
        {
            throw new InvalidOperationException(failure);
        }
    }

    /// <summary>Ends the game after this frame.</summary>
    public void Quit(int exitCode = 0)
    {
        if (exitCode != 0 || !IgnoresQuit)
        {
            IsEnding = true;
            ExitCode = exitCode;
        }
    }

    /// <summary>Does what the close button of the window does.</summary>
    public void CloseWindow()
    {
        IgnoresQuit = false;
        if (Closing is { } closing)
        {
            closing();
        }
        else
        {
            Quit();
        }
    }

    /// <summary>Opens a web page in the user's own browser.</summary>
    public virtual void OpenAddress(string address)
    {
    }

    /// <summary>Makes a square picture of the game the icon of its window.</summary>
    public virtual void ShowIcon(string set, string name)
    {
    }

    /// <summary>Saves a picture of the screen as it is now.</summary>
    public void Shoot(string file) => Shoot(file, 1);

    /// <summary>The same, so many times finer than the screen.</summary>
    public void Shoot(string file, int factor)
    {
        using var image = Renderer.Current.Capture(factor);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
        {
            Directory.CreateDirectory(folder);
        }

        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public virtual void Dispose()
    {
        Game.Dispose();
        scope.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>One frame, with everything that belongs to it.</summary>
    protected abstract void Turn();

    /// <summary>Moves the game on by one frame, up to the point where it can be drawn.</summary>
    protected void Advance(double seconds)
    {
        script?.Step();
        try
        {
            Loop.Frame(seconds);
        }
        catch (Exception failure) when (IsPlayed)
        {
            // Hooks guard themselves; what gets here came from a handler between them. A player goes on, a test shall see it.
            if (lastFailure != failure.Message)
            {
                lastFailure = failure.Message;
                EngineLog.Exception(failure, Loop);
            }
        }

        Preferences.Current.Tick();
    }

    private void CheckEnd()
    {
        if (script is { IsDone: true })
        {
            if (script.Failure is { } failure)
            {
                Console.Error.WriteLine($"{Options.Script}: {failure}");
                Quit(1);
            }
            else if (Options.Shot is null)
            {
                Quit();
            }
        }

        if (Options.Shot is { } shot && script is null or { IsDone: true } && Loop.Clock.UnscaledNow >= Options.After && !IsEnding)
        {
            Shoot(shot);
            Quit();
        }
    }
}
