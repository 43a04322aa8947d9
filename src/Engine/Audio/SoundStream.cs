namespace Dusmere.Engine;

using System;
using SDL;
using static SDL.SDL3;

/// <summary>One sound on its way to the card. It is handed over in slices, so that a long piece costs no frame its time.</summary>
internal sealed unsafe class SoundStream : IDisposable
{
    private readonly SoundOutput output;
    private readonly SoundSamples samples;
    private readonly bool isLoop;
    private readonly int slice;
    private SDL_AudioStream* stream;
    private int fed;
    private bool isBound;
    private float gain = 1;

    public SoundStream(SoundOutput output, SDL_AudioStream* stream, SoundSamples samples, bool isLoop, float from)
    {
        this.output = output;
        this.stream = stream;
        this.samples = samples;
        this.isLoop = isLoop;
        slice = samples.Rate * samples.Channels;
        fed = (int)(from * samples.Rate) * samples.Channels % samples.Values.Length;
    }

    /// <summary>Sets the loudness and keeps two seconds ahead of what is heard. Only a stream that was bound once takes anything.</summary>
    public void Feed(float loudness)
    {
        if (gain != loudness)
        {
            gain = loudness;
            SDL_SetAudioStreamGain(stream, loudness);
        }

        while (fed < samples.Values.Length && SDL_GetAudioStreamQueued(stream) < 2 * slice * sizeof(short))
        {
            int count = Math.Min(slice, samples.Values.Length - fed);
            fixed (short* start = &samples.Values[fed])
            {
                if (!SDL_PutAudioStreamData(stream, (nint)start, count * sizeof(short)))
                {
                    return;
                }
            }

            fed += count;
            if (fed == samples.Values.Length)
            {
                if (isLoop)
                {
                    fed = 0;
                }
                else
                {
                    SDL_FlushAudioStream(stream);
                }
            }
        }
    }

    /// <summary>A stream that is not bound to the card stands still.</summary>
    public void Hold(bool isHeld)
    {
        if (isHeld && isBound)
        {
            output.Unbind(stream);
            isBound = false;
        }
        else if (!isHeld && !isBound)
        {
            isBound = output.Bind(stream);
        }
    }

    public void Dispose()
    {
        if (stream != null)
        {
            Hold(true);
            SDL_DestroyAudioStream(stream);
            stream = null;
        }
    }
}
