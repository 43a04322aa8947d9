namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The shield at the end of a life bar. It pops up with its first layer and breaks with its last.</summary>
public sealed class ShieldBadge : Component, IInterfaceElement
{
    private int lastShield;

    public SceneObject ShieldIcon { get; set; } = null!;

    public Label TextShield { get; set; } = null!;

    public ParticleSystem EffectShieldIconBroken { get; set; } = null!;

    public void Show(int shield)
    {
        if (shield > lastShield && Object.IsActive)
        {
            AudioManager.Shot("GetShieldUI");
        }

        ShieldIcon.Reveal(shield > 0);
        if (shield != lastShield && shield > 0)
        {
            ShieldIcon.Jolt(shield > lastShield ? 0.3f : -0.25f);
        }
        else if (shield != lastShield)
        {
            EffectShieldIconBroken.Play();
            AudioManager.Shot("ShieldBreak");
        }

        lastShield = shield;
        Preview(shield);
    }

    /// <summary>Writes what would be left; the shield itself stays.</summary>
    public void Preview(int left) => TextShield.Text = left == lastShield ? $"{left}" : $"<color=#FFD76A>{left}</color>";
}
