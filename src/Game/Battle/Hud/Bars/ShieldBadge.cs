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
        int change = shield - lastShield;
        lastShield = shield;
        Preview(shield);
        if (change > 0 && Object.IsActive)
        {
            AudioManager.Shot("GetShieldUI");
        }

        if (change != 0 && shield > 0)
        {
            ShieldIcon.Jolt(change > 0 ? 0.3f : -0.25f);
        }
        else if (change != 0)
        {
            EffectShieldIconBroken.Play();
            AudioManager.Shot("ShieldBreak");
        }
    }

    /// <summary>Writes what would be left. A shield that would come shows itself; one that would go stays until it does.</summary>
    public void Preview(int left)
    {
        ShieldIcon.Reveal(left > 0 || lastShield > 0);
        TextShield.Text = left == lastShield ? $"{left}" : $"<color=#FFD76A>{left}</color>";
    }
}
