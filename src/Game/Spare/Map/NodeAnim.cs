namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A tile that lights up at once, stays for a moment and fades away.</summary>
public sealed class NodeAnim : Component
{
    private const float RiseTime = 0.01f;
    private const float HoldTime = 0.5f;
    private const float FadeTime = 0.5f;

    public Visual mesh { get; set; } = null!;

    public void Active()
    {
        Object.SetActive(true);
        StopRoutines();
        StartRoutine(Flash());
    }

    private IEnumerator<Wait> Flash()
    {
        mesh.Object.CompleteTweens();
        mesh.FadeTo(1, RiseTime);
        yield return Wait.Seconds(HoldTime);
        mesh.FadeTo(0, FadeTime);
        yield return Wait.Seconds(FadeTime);
        Object.SetActive(false);
    }
}
