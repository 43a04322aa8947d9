/*
 * Writes a Mix as a WAV file, either as plain 16-bit mono or as packed stereo. Both ways start
 * with Begin, which writes the header with all lengths worked out beforehand, so exactly that many
 * bytes of samples must follow. For packed files one Packer per side carries its position and
 * coding state from block to block, and the two take turns writing. Disposing the writer closes
 * the stream it was given.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.IO;

/// <summary>Writes WAV files: short sounds as they are, music with four bits a sample.</summary>
internal static class WaveFile
{
    /// <summary>Packed music comes in blocks of so many samples; its length must be a multiple.</summary>
    public const int BlockSamples = 1017;

    /// <summary>
    /// For one side: 4 bytes of head, which hold the first sample, and 1016 samples at half a byte,
    /// 508 bytes.
    /// </summary>
    private const int BlockBytes = 512;

    /// <summary>
    /// The step sizes of IMA ADPCM, which a player must share. Next keeps the index within 0 to 88,
    /// so there must be 89 of them.
    /// </summary>
    private static readonly int[] Steps =
    [
        7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 19, 21, 23, 25, 28, 31, 34, 37, 41, 45, 50, 55, 60, 66, 73, 80, 88, 97, 107, 118, 130,
        143, 157, 173, 190, 209, 230, 253, 279, 307, 337, 371, 408, 449, 494, 544, 598, 658, 724, 796, 876, 963, 1060, 1166, 1282,
        1411, 1552, 1707, 1878, 2066, 2272, 2499, 2749, 3024, 3327, 3660, 4026, 4428, 4871, 5358, 5894, 6484, 7132, 7845, 8630, 9493,
        10442, 11487, 12635, 13899, 15289, 16818, 18500, 20350, 22385, 24623, 27086, 29794, 32767,
    ];

    /// <summary>
    /// Looked up by the code without its sign: small changes make the step finer, large ones
    /// coarser.
    /// </summary>
    private static readonly int[] StepChanges = [-1, -1, -1, -1, 2, 4, 6, 8];

    public static void WritePlain(Stream file, Mix mix, int rate)
    {
        using var writer = Begin(file, 1, 1, rate, 16, mix.Length * 2);
        for (int i = 0; i < mix.Length; i++)
        {
            // Both sides are averaged, so a sound wholly to one side comes out half as loud as one
            // in the middle.
            writer.Write(Sample((mix.Left[i] + mix.Right[i]) / 2));
        }
    }

    /// <summary>Stereo in the IMA form: each sample as a step up or down from the last.</summary>
    public static void WritePacked(Stream file, Mix mix, int rate)
    {
        // Samples beyond the last whole block are not written, hence the rule for the length.
        int blocks = mix.Length / BlockSamples;
        using var writer = Begin(file, 0x11, 2, rate, 4, blocks * BlockBytes * 2);
        Packer[] sides = [new(mix.Left), new(mix.Right)];
        for (int block = 0; block < blocks; block++)
        {
            foreach (var side in sides)
            {
                side.WriteHead(writer);
            }

            // 127 groups of eight; after both heads the sides alternate every 4 bytes, as the
            // format demands.
            for (int group = 0; group < (BlockSamples - 1) / 8; group++)
            {
                foreach (var side in sides)
                {
                    side.WriteEight(writer);
                }
            }
        }
    }

    /// <summary>
    /// Clamped before the cast, so that values beyond 1 are clipped and do not wrap round.
    /// </summary>
    private static short Sample(float value) => (short)Math.Clamp(value * 32767, -32768, 32767);

    private static BinaryWriter Begin(Stream file, short format, short channels, int rate, short bits, int dataLength)
    {
        var writer = new BinaryWriter(file);
        bool isPacked = format != 1;
        short align = (short)(isPacked ? BlockBytes * channels : channels * bits / 8);
        int extra = isPacked ? 4 : 0;
        writer.Write("RIFF"u8);
        // Counts what follows this number: 20 bytes of marks and sizes, the format part and the
        // data.
        writer.Write(20 + 16 + extra + dataLength);
        writer.Write("WAVEfmt "u8);
        writer.Write(16 + extra);
        writer.Write(format);
        writer.Write(channels);
        writer.Write(rate);
        // Bytes a second; packed stereo at 32000 gives 32000 * 1024 / 1017 = 32220.
        writer.Write(isPacked ? rate * align / BlockSamples : rate * align);
        writer.Write(align);
        writer.Write(bits);
        if (isPacked)
        {
            // Two more bytes of format follow: the samples in a block.
            writer.Write((short)2);
            writer.Write((short)BlockSamples);
        }

        writer.Write("data"u8);
        writer.Write(dataLength);
        return writer;
    }

    private sealed class Packer(float[] samples)
    {
        private int at;
        private int value;
        private int step;

        public void WriteHead(BinaryWriter writer)
        {
            // The first sample is stored exactly, along with the step, so a block can be unpacked
            // without the one before.
            value = Sample(samples[at++]);
            writer.Write((short)value);
            writer.Write((byte)step);
            writer.Write((byte)0);
        }

        public void WriteEight(BinaryWriter writer)
        {
            uint packed = 0;
            for (int i = 0; i < 8; i++)
            {
                // The earliest sample goes into the lowest four bits.
                packed |= (uint)Next(Sample(samples[at++])) << (i * 4);
            }

            writer.Write(packed);
        }

        /// <summary>
        /// Codes the way to the wanted value as a sign and three bits, worth a whole, a half and a
        /// quarter step. From 0 to 10 with size 7: 7 fits, then 3 fits, then nothing is left, so
        /// the code is 6, value becomes 10 and step rises by 6.
        /// </summary>
        private int Next(int wanted)
        {
            int size = Steps[step];
            int difference = wanted - value;
            int code = difference < 0 ? 8 : 0;
            difference = Math.Abs(difference);
            int change = size >> 3;
            for (int bit = 4; bit > 0; bit >>= 1, size >>= 1)
            {
                if (difference >= size)
                {
                    code |= bit;
                    difference -= size;
                    change += size;
                }
            }

            // Goes on from what a player will arrive at, not from the wanted value, so that
            // rounding errors do not add up.
            value = Math.Clamp((code & 8) != 0 ? value - change : value + change, -32768, 32767);
            step = Math.Clamp(step + StepChanges[code & 7], 0, 88);
            return code;
        }
    }
}
