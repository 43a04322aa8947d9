/*
 * Shows the current points against the total, and compares them with the number shown before to
 * find out how many were gained.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Action points as a number on a seal that drains. Gained points fly to it.</summary>
public sealed class BattleUI_PlayerActionPoints : BattleUI_BaseActionPoints
{
    private int m_LastTimeAP;

    public Label text { get; set; } = null!;

    public Image StateImage { get; set; } = null!;

    public SceneObject playerIconEffectStart { get; set; } = null!;

    protected override void Show(int current, int total)
    {
        current = int.Max(0, current);
        text.Text = $"{current}/{total}";
        StateImage.Fill = BattleUIHp.SafePect(current, total);
        // Needs the old m_LastTimeAP, so it comes before the update: from 1 to 3 two points are
        // gained, while a loss plays nothing.
        PlayMPAddAnimation(current - m_LastTimeAP);
        m_LastTimeAP = current;
    }

    private void PlayMPAddAnimation(int gain)
    {
        if (gain > 0)
        {
            Util_UIAnimation.TweeningAnim(playerIconEffectStart, StateImage.Object, gain, effectItemMaxCount: 2);
        }
    }
}
