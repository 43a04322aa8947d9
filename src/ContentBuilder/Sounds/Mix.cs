namespace Dusmere.ContentBuilder;

using System;

/// <summary>What a piece sounds like so far, left and right. In a loop whatever rings on past the end sounds at the beginning.</summary>
internal sealed class Mix(int length, bool isLoop)
{
    /// <summary>Loudness of the echo in a whole hall. More would colour the notes.</summary>
    private const float Echo = 0.6f;

    public float[] Left { get; private set; } = new float[length];

    public float[] Right { get; private set; } = new float[length];

    public int Length => Left.Length;

    public void Add(ReadOnlySpan<float> samples, int at, float volume, float pan)
    {
        if (!isLoop && at + samples.Length > Length)
        {
            Resize(at + samples.Length);
        }

        float left = volume * MathF.Min(1, 1 - pan);
        float right = volume * MathF.Min(1, 1 + pan);
        int place = at % Math.Max(Length, 1);
        foreach (float value in samples)
        {
            Left[place] += value * left;
            Right[place] += value * right;
            if (++place == Length)
            {
                place = 0;
            }
        }
    }

    /// <summary>Puts the sound into a room: 0 dry, 1 a hall.</summary>
    public void AddRoom(float amount, int rate)
    {
        if (amount <= 0)
        {
            return;
        }

        if (!isLoop)
        {
            Resize(Length + (int)(rate * amount * 1.5f));
        }

        // A loop is sent through twice, so that its beginning hears the echo of its end.
        var echo = new Room(rate, 0.6f + (amount * 0.3f));
        for (int round = isLoop ? 0 : 1; round < 2; round++)
        {
            for (int i = 0; i < Length; i++)
            {
                (float left, float right) = echo.Next(Left[i], Right[i]);
                if (round == 1)
                {
                    Left[i] += left * amount * Echo;
                    Right[i] += right * amount * Echo;
                }
            }
        }
    }

    /// <summary>Cuts off what can no longer be heard, to a multiple of some samples.</summary>
    public void Trim(int multiple)
    {
        const float Audible = 0.003f;
        int end = Length;
        while (end > 1 && MathF.Abs(Left[end - 1]) < Audible && MathF.Abs(Right[end - 1]) < Audible)
        {
            end--;
        }

        Resize((end + multiple - 1) / multiple * multiple);
    }

    public Mix Cut(int from, int to) => new(0, isLoop: false) { Left = Left[from..to], Right = Right[from..to] };

    private void Resize(int length)
    {
        float[] left = Left;
        float[] right = Right;
        Array.Resize(ref left, length);
        Array.Resize(ref right, length);
        (Left, Right) = (left, right);
    }
}
