/*
 * Writes current and total points, fades the full icon to match, and plays sound and particles
 * when the points have risen since the last call.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's action points: a lantern that burns down as they are spent.</summary>
public sealed class BattleUI_PlayerActionsNew : BattleUI_BaseActionPoints
{
    private int lastAction;
    private Tween? dimming;

    public Label NumText { get; set; } = null!;

    public Image ImgIconFull { get; set; } = null!;

    public SceneObject EffectsFull { get; set; } = null!;

    public ParticleSystem EffectsXingDongLi { get; set; } = null!;

    protected override void Show(int current, int total)
    {
        NumText.Tell($"{current}/{total}");
        EffectsFull.SetActive(current == total);
        dimming?.Stop();
        // Of 3 points, 3 left gives full opacity, 1 or 2 give 0.8 and none gives 0.6.
        dimming = ImgIconFull.FadeTo(current == total ? 1 : current > 0 ? 0.8f : 0.6f, 0.3f);
        PlayActionChangeAnim(current);
        // Stored only after the comparison in PlayActionChangeAnim, which needs the previous
        // count.
        lastAction = current;
    }

    private void PlayActionChangeAnim(int current)
    {
        if (current > lastAction)
        {
            AudioManager.Shot("xingdongli");
            EffectsXingDongLi.Play();
        }
    }
}
