namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A few cut-outs shown one after the other, each time its object is shown: the first in a flash, the last fading.</summary>
public sealed class FlipBook : Picture, IFrameHook
{
    private float time;

    public Sprite?[] Frames { get; set; } = [];

    /// <summary>Seconds of each frame.</summary>
    public float[] Times { get; set; } = [0.035f, 0.13f, 0.14f];

    public float Delay { get; set; }

    public void OnFrame()
    {
        time += Time.Delta;
        Turn();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        time = -Delay;
        Turn();
    }

    private void Turn()
    {
        Sprite = null;
        float rest = time;
        for (int i = 0; i < Frames.Length && rest >= 0; i++)
        {
            float length = Times[int.Min(i, Times.Length - 1)];
            if (rest < length)
            {
                Sprite = Frames[i];
                Alpha = i == Frames.Length - 1 ? float.Min(1, 2 * (1 - (rest / length))) : 1;
            }

            rest -= length;
        }
    }
}
