namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// Plays sounds by event path ("event:/FX/Button"). Unknown and empty paths are silence, and without a sound card everything
/// runs its time unheard: nothing here can hold a game up.
/// </summary>
public sealed class Audio : IDisposable
{
    /// <summary>The same sound asked for again within this time is only louder, not richer.</summary>
    private const float TooSoon = 0.03f;

    /// <summary>Milliseconds below which a sound is a mere noise and no tune.</summary>
    private const int Short = 400;

    /// <summary>Between the lowest and the highest playing of a short noise: a semitone.</summary>
    private const float Spread = 0.06f;

    private readonly SoundBank bank = new();
    private readonly List<SoundInstance> playing = [];
    private readonly Dictionary<string, SoundInstance> latest = new(StringComparer.OrdinalIgnoreCase);
    private readonly GameLoop loop = GameLoop.Current;
    private SoundOutput? output;
    private float turn;

    public Audio() => loop.BeforeDraw += Update;

    public static Audio Current => GameContext.Current.Get<Audio>();

    /// <summary>Carries all events under "event:/BGM/".</summary>
    public AudioBus Music { get; } = new("bus:/BGM");

    /// <summary>Carries all other events.</summary>
    public AudioBus Sounds { get; } = new("bus:/Sound");

    /// <summary>Holds everything, whatever the buses say.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Everything that sounds just now, in the order started.</summary>
    public IReadOnlyList<SoundInstance> Playing => playing;

    /// <summary>
    /// Opens the sound card; without this call, or when there is none, the game is silent. When one comes later, the music that
    /// runs unheard is taken up where it is.
    /// </summary>
    public void Open()
    {
        if (output is null && (output = SoundDevice.Open()) is not null)
        {
            bank.Preload();
            playing.FindAll(static instance => instance.Sound.IsLoop).ForEach(Hear);
        }
    }

    /// <summary>
    /// Opens the sound card anew when there is none left. The system's sound service may have ended and begun again, and then no
    /// card that comes is told of.
    /// </summary>
    public void Renew()
    {
        if (output is null || (output is SoundDevice && !SoundDevice.HasCard))
        {
            foreach (var instance in playing)
            {
                instance.Stream?.Dispose();
                instance.Stream = null;
            }

            output?.Dispose();
            output = null;
            SoundDevice.ForgetService();
            Open();
        }
    }

    /// <summary>Writes all that is heard into a WAV file instead of playing it.</summary>
    public void Record(string file) => output ??= new SoundRecorder(file);

    /// <summary>The bus at a path, or none.</summary>
    public AudioBus? Bus(string path) => path == Music.Path ? Music : path == Sounds.Path ? Sounds : null;

    /// <summary>Plays an event once and gives its length in milliseconds, 0 when it is unknown.</summary>
    public int Play(string? path, float volume = 1)
    {
        var sound = bank.Find(path);
        if (sound.Milliseconds > 0 && !(latest.TryGetValue(sound.Name, out var last) && last.IsPlaying && last.Elapsed < TooSoon))
        {
            var instance = new SoundInstance(this, sound) { Volume = volume };
            latest[sound.Name] = instance;
            instance.Start();
        }

        return sound.Milliseconds;
    }

    /// <summary>A sound to start and stop by hand. It frees itself at its end.</summary>
    public SoundInstance Create(string? path) => new(this, bank.Find(path));

    /// <summary>Fades out what <see cref="Play"/> started last for a path; nothing when it was never played.</summary>
    public void StopLast(string? path)
    {
        if (latest.TryGetValue(bank.Find(path).Name, out var last))
        {
            last.Stop();
        }
    }

    public void Dispose()
    {
        loop.BeforeDraw -= Update;
        foreach (var instance in playing.ToArray())
        {
            instance.End();
        }

        output?.Dispose();
        output = null;
    }

    internal AudioBus BusOf(SoundEvent sound) => sound.Name.StartsWith("BGM/", StringComparison.OrdinalIgnoreCase) ? Music : Sounds;

    internal void Begin(SoundInstance instance)
    {
        var fading = playing.Find(other => other.IsFadingLoop && other.Sound == instance.Sound);
        playing.Add(instance);
        if (!instance.TakeUp(fading))
        {
            Hear(instance);
        }
    }

    private void Hear(SoundInstance instance)
    {
        if (output is not null)
        {
            output.Note(instance);
            bank.Load(instance.Sound, samples =>
            {
                if (output is not null && instance.IsPlaying)
                {
                    instance.Stream = output.Play(
                        samples,
                        instance.Sound.IsLoop,
                        instance.Sound.IsLoop ? instance.Elapsed : 0,
                        PitchOf(instance.Sound),
                        instance.Loudness);
                }
            });
        }
    }

    private void Update()
    {
        float seconds = loop.Clock.UnscaledDelta;
        int kept = 0;
        for (int i = 0; i < playing.Count; i++)
        {
            var instance = playing[i];
            instance.Advance(seconds, IsPaused || instance.Bus.IsPaused);
            if (instance.IsPlaying)
            {
                playing[kept++] = instance;
            }
        }

        playing.RemoveRange(kept, playing.Count - kept);
        output?.Pass(seconds);
        Fade(Music);
        Fade(Sounds);
    }

    /// <summary>A short noise that comes often is never quite the same.</summary>
    private float PitchOf(SoundEvent sound)
    {
        turn = (turn + 0.618f) % 1;
        return sound.Milliseconds < Short ? 1 + ((turn - 0.5f) * Spread) : 1;
    }

    private void Fade(AudioBus bus)
    {
        if (bus.TakeStop())
        {
            foreach (var instance in playing)
            {
                if (instance.Bus == bus)
                {
                    instance.Stop();
                }
            }
        }
    }
}
