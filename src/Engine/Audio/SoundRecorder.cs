/*
 * Mixes the bound streams in memory and stores the sum as 16 bit stereo. Create makes streams that
 * convert to one common format, Bind and Unbind keep the list of those being heard, and Pass pulls
 * the elapsed time out of each, adds it up and writes it. Dispose comes last, as it fills in the
 * header with the final length.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using SDL;
using static SDL.SDL3;

/// <summary>
/// Writes all that would be heard into a WAV file, at the game's own speed, and into a text beside it what began when and where
/// the sum was too loud for a card.
/// </summary>
internal sealed unsafe class SoundRecorder : SoundOutput
{
    private const int Rate = 32000;
    private const int HeadBytes = 44;

    private readonly List<nint> streams = [];
    private readonly BinaryWriter file;
    private readonly StreamWriter list;
    private double time;
    /// <summary>
    /// Counts frames, a left and a right value together, whereas the buffers in Pass count single
    /// values.
    /// </summary>
    private long written;
    private float loudest;
    private bool isTooLoud;

    public SoundRecorder(string path)
    {
        file = new BinaryWriter(File.Create(path));
        list = new StreamWriter(Path.ChangeExtension(path, ".txt"));
        file.Write(new byte[HeadBytes]);
    }

    public override bool Bind(SDL_AudioStream* stream)
    {
        streams.Add((nint)stream);
        return true;
    }

    public override void Unbind(SDL_AudioStream* stream) => streams.Remove((nint)stream);

    public override void Note(SoundInstance sound) => Write($"{sound.Name} {sound.Loudness:0.00}");

    public override void Pass(float seconds)
    {
        time += seconds;
        // The difference to the running total carries fractions of a frame over, so that file and
        // clock don't drift apart: at 60 passes a second the lengths are 533, 533 and 534 frames.
        int length = (int)((long)(time * Rate) - written) * 2;
        written += length / 2;
        float[] sum = new float[length];
        float[] one = new float[length];
        foreach (nint stream in streams)
        {
            int bytes;
            fixed (float* into = one)
            {
                bytes = SDL_GetAudioStreamData((SDL_AudioStream*)stream, (nint)into, length * sizeof(float));
            }

            // A stream that runs short adds silence for the rest, and the -1 of a failed read
            // divides to 0. What lies beyond the bytes read is left from the stream before.
            for (int i = 0; i < bytes / sizeof(float); i++)
            {
                sum[i] += one[i];
            }
        }

        float peak = 0;
        foreach (float value in sum)
        {
            peak = MathF.Max(peak, MathF.Abs(value));
            file.Write((short)(Math.Clamp(value, -1, 1) * short.MaxValue));
        }

        // Only the first pass of a loud stretch is noted.
        if (peak > 1 && !isTooLoud)
        {
            Write($"TOO LOUD {peak:0.00}");
        }

        isTooLoud = peak > 1;
        loudest = MathF.Max(loudest, peak);
    }

    public override void Dispose()
    {
        Write($"end; the loudest moment was {loudest:0.00}");
        list.Dispose();
        file.Seek(0, SeekOrigin.Begin);
        int bytes = (int)written * 2 * sizeof(short);
        file.Write("RIFF"u8);
        // The RIFF size leaves out its own first eight bytes.
        file.Write(HeadBytes - 8 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Rate);
        file.Write(Rate * 2 * sizeof(short));
        file.Write((short)(2 * sizeof(short)));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        file.Dispose();
    }

    protected override SDL_AudioStream* Create(SDL_AudioSpec spec)
    {
        var heard = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        return SDL_CreateAudioStream(&spec, &heard);
    }

    private void Write(FormattableString text) =>
        list.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{time,8:0.00} ") + text.ToString(CultureInfo.InvariantCulture));
}
