namespace Dusmere.Engine;

using System;
using System.IO;
using System.Threading;
using SDL;
using static SDL.SDL3;

/// <summary>The sound card: it mixes all streams bound to it.</summary>
internal sealed unsafe class SoundDevice : SoundOutput
{
    private static string? lastReason;

    private readonly SDL_AudioDeviceID device;

    private SoundDevice(SDL_AudioDeviceID device) => this.device = device;

    /// <summary>Whether there is anything to play on. The silent stand-in passes for a card too.</summary>
    public static bool HasCard
    {
        get
        {
            int count;
            SDL_free((nint)SDL_GetAudioPlaybackDevices(&count));
            return count > 0 && SDL_GetCurrentAudioDriver() != "dummy";
        }
    }

    /// <summary>The next card is looked for at every sound service of the system.</summary>
    public static void ForgetService()
    {
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        while (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
    }

    /// <summary>Opens the usual card, or a silent stand-in; none when even that fails.</summary>
    public static SoundDevice? Open()
    {
        try
        {
            if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            {
                SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
                if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
                {
                    Complain($"There is no sound: {SDL_GetError()}");
                    return null;
                }
            }

            var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device != 0)
            {
                return new SoundDevice(device);
            }

            Complain($"The sound card cannot be opened: {SDL_GetError()}");
        }
        catch (Exception failure) when (failure is DllNotFoundException or EntryPointNotFoundException or BadImageFormatException)
        {
            Complain($"There is no sound: {failure.Message}");
        }

        return null;
    }

    /// <summary>Reads a WAV file of any kind; may be called on any thread.</summary>
    public static SoundSamples Decode(byte[] file)
    {
        SDL_AudioSpec spec;
        byte* data;
        uint length;
        fixed (byte* start = file)
        {
            if (!SDL_LoadWAV_IO(SDL_IOFromConstMem((nint)start, (nuint)file.Length), true, &spec, &data, &length))
            {
                throw new InvalidDataException(SDL_GetError());
            }
        }

        try
        {
            if (spec.format != SDL_AUDIO_S16)
            {
                throw new InvalidDataException("Sounds must have 16 bits a sample.");
            }

            return new SoundSamples(new ReadOnlySpan<short>(data, (int)length / sizeof(short)).ToArray(), spec.channels, spec.freq);
        }
        finally
        {
            SDL_free((nint)data);
        }
    }

    public override bool Bind(SDL_AudioStream* stream) => SDL_BindAudioStream(device, stream);

    public override void Unbind(SDL_AudioStream* stream) => SDL_UnbindAudioStream(stream);

    public override void Dispose()
    {
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    protected override SDL_AudioStream* Create(SDL_AudioSpec spec) => SDL_CreateAudioStream(&spec, null);

    // It is tried again and again, whenever there might be a card.
    private static void Complain(string reason)
    {
        if (Interlocked.Exchange(ref lastReason, reason) != reason)
        {
            EngineLog.Warning(reason);
        }
    }
}
