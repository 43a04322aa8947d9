namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>Small effects that wander over the last page: every few seconds each appears at a place of chance.</summary>
public sealed class FinalParticleEffect : Component
{
    private const int Count = 3;
    private const float Stay = 5;

    public Template particlePrefab { get; set; } = null!;

    public SceneObject[] targets { get; set; } = [];

    protected override void OnStarted() =>
        StartRoutine(Wander([.. Enumerable.Range(0, Count).Select(_ => particlePrefab.Copy(Object).GetBelow<ParticleSystem>()!)]));

    private IEnumerator<Wait> Wander(List<ParticleSystem> effects)
    {
        while (true)
        {
            foreach (var effect in effects)
            {
                effect.Object.Parent!.Position = ShowRandom.Current.Pick(targets).Position;
                effect.Play();
            }

            yield return Wait.Seconds(Stay);
        }
    }
}
