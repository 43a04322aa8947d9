namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Words that rise beside a figure, one line after the other, so that each can be read.</summary>
public sealed class BuffTextPanel : Component, IFrameHook
{
    private readonly Queue<(string Words, Mood Mood)> waiting = new();
    private float timer = float.MaxValue;

    /// <summary>What a line is copied from.</summary>
    public SceneText BuffTextPrefab { get; set; } = null!;

    /// <summary>Seconds between two lines.</summary>
    public float Frequency { get; set; } = 0.3f;

    public float BuffTextDuration { get; set; } = 1.2f;

    public float MoveDistance { get; set; } = 1.2f;

    /// <summary>One for each <see cref="Mood"/>.</summary>
    public Color[] Colors { get; set; } = [];

    public void EnqueueTextAnim(string words, Mood mood) => waiting.Enqueue((words, mood));

    public void OnFrame()
    {
        timer += Time.Delta;
        if (timer < Frequency || !waiting.TryDequeue(out var next))
        {
            return;
        }

        timer = 0;
        var line = BuffTextPrefab.Object.Copy(Object).Get<SceneText>()!;
        line.Text = next.Words;
        line.Color = Colors[(int)next.Mood];
        line.Object.LocalPosition = default;
        line.Object.LocalScale = new(0.4f);
        line.Object.SetActive(true);
        line.Object.ScaleTo(1, 0.18f).SetEase(Ease.OutBack);
        line.FadeTo(0, BuffTextDuration * 0.3f).SetDelay(BuffTextDuration * 0.7f);
        line.Object.LocalMoveTo(new(0, MoveDistance, 0), BuffTextDuration).SetEase(Ease.Linear).OnComplete(line.Object.Destroy);
    }
}
