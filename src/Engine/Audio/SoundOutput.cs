namespace Dusmere.Engine;

using System;
using SDL;
using static SDL.SDL3;

/// <summary>Where sounds go: to the card, or into a file.</summary>
internal abstract unsafe class SoundOutput : IDisposable
{
    /// <summary>Begins a sound at a second of it; a pitch of 2 is an octave higher and half as long.</summary>
    public SoundStream? Play(SoundSamples samples, bool isLoop, float from, float pitch, float loudness)
    {
        var spec = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = samples.Channels, freq = samples.Rate };
        var stream = Create(spec);
        if (stream == null)
        {
            return null;
        }

        SDL_SetAudioStreamFrequencyRatio(stream, pitch);
        var made = new SoundStream(this, stream, samples, isLoop, from);
        made.Hold(false);
        made.Feed(loudness);
        return made;
    }

    /// <summary>A stream is heard from here on.</summary>
    public abstract bool Bind(SDL_AudioStream* stream);

    public abstract void Unbind(SDL_AudioStream* stream);

    /// <summary>So much time has passed, and all streams know their loudness.</summary>
    public virtual void Pass(float seconds)
    {
    }

    /// <summary>A sound has been asked for.</summary>
    public virtual void Note(SoundInstance sound)
    {
    }

    public abstract void Dispose();

    protected abstract SDL_AudioStream* Create(SDL_AudioSpec spec);
}
