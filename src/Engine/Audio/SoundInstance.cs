namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>One playing of a sound event.</summary>
public sealed class SoundInstance
{
    private const float FadeTime = 0.6f;

    /// <summary>A wave that is cut off clicks. So short a fade is heard as an end at once.</summary>
    private const float CutTime = 0.08f;

    /// <summary>A loop that goes on in its middle comes in softly.</summary>
    private const float ComingTime = 0.4f;

    private readonly Audio audio;
    private float fade = 1;
    private float coming = 1;
    private bool isFading;
    private float fadeTime = FadeTime;

    internal SoundInstance(Audio audio, SoundEvent sound)
    {
        this.audio = audio;
        Sound = sound;
        Bus = audio.BusOf(sound);
    }

    public string Name => Sound.Name;

    public AudioBus Bus { get; }

    /// <summary>0 to 1, beside the volume of its bus.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Where in the scene it belongs. Paper is heard equally well everywhere on the table.</summary>
    public Vector3 Position { get; set; }

    /// <summary>Started and neither at its end nor stopped; a fading one still plays.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the start, without pauses; of a loop, since the start of its first playing.</summary>
    public float Elapsed { get; private set; }

    internal SoundEvent Sound { get; }

    internal bool IsFadingLoop => isFading && IsPlaying && Sound.IsLoop;

    internal SoundStream? Stream { get; set; }

    internal float Loudness => Volume * Bus.Loudness * fade * coming;

    /// <summary>
    /// Plays from the beginning, or a loop from where it was left; one that plays goes on. A loop that another one is just letting
    /// go of is taken up as it is heard, so that a piece goes on from scene to scene.
    /// </summary>
    public void Start()
    {
        isFading = false;
        fade = 1;
        if (!IsPlaying && Sound.Milliseconds > 0)
        {
            IsPlaying = true;
            Elapsed = Sound.LeftAt;
            coming = Elapsed > 0 ? 0 : 1;
            audio.Begin(this);
        }
    }

    /// <summary>Lets a loop begin at its first bar again.</summary>
    public void Rewind() => Sound.LeftAt = 0;

    public void Stop(bool fadeOut = true)
    {
        if (IsPlaying && Sound.IsLoop)
        {
            Sound.LeftAt = Elapsed % (Sound.Milliseconds / 1000f);
        }

        isFading = true;
        fadeTime = fadeOut ? FadeTime : CutTime;
    }

    /// <summary>
    /// Goes on with a loop that is fading out, and comes up from its loudness; false when there is nothing to hear of it.
    /// </summary>
    internal bool TakeUp(SoundInstance? fading)
    {
        if (fading?.Stream is null || Sound.LeftAt == 0)
        {
            return false;
        }

        (Elapsed, Stream, fading.Stream) = (fading.Elapsed, fading.Stream, null);
        coming = MathF.Min(1, fading.Volume * fading.fade * fading.coming / MathF.Max(Volume, 0.01f));
        fading.End();
        return true;
    }

    internal void Advance(float seconds, bool isPaused)
    {
        if (isPaused && !isFading)
        {
            Stream?.Hold(true);
            return;
        }

        Elapsed += seconds;
        coming = MathF.Min(1, coming + (seconds / ComingTime));
        if (isFading)
        {
            fade = isPaused ? 0 : MathF.Max(0, fade - (seconds / fadeTime));
        }

        if (fade <= 0 || (!Sound.IsLoop && Elapsed * 1000 > Sound.Milliseconds + 100))
        {
            End();
        }
        else
        {
            Stream?.Hold(false);
            Stream?.Feed(Loudness);
        }
    }

    internal void End()
    {
        IsPlaying = false;
        Stream?.Dispose();
        Stream = null;
    }
}
