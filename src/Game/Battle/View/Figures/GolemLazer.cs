namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The stare of a monster that casts its spells with its eyes.</summary>
public sealed class GolemLazer : Component
{
    public ParticleSystem lazer { get; set; } = null!;

    public void ShootLazer() => lazer.Play();

    protected override void OnCreated() => this.Listen<BattleActionPointEvent>(e =>
    {
        if (!e.IsPlayer && Object.GetAbove<RoleAnimator>()?.State == "SpellcastingShoot")
        {
            ShootLazer();
        }
    });
}
