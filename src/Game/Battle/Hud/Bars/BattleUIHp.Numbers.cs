/*
 * Turns a change of shield or life into a short coloured text, its wording and colour chosen by
 * sign and crit type, and hands it to the shared text animation.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

// The numbers that a change of life or shield throws over the fighter.
public abstract partial class BattleUIHp
{
    private const float StaggerSeconds = 0.1f;

    private int floatingTextNum;

    private void ShowShieldText(int change) => ShowFloatText(0, change < 0 ? $"{change}" : $"+{change}", "#679dff");

    private void ShowDamageText(int change, CritType crit)
    {
        if (change > 0)
        {
            // HpNoChanged is a marker, not an amount, so it is thrown as "+0".
            int healed = change == ChangeAttribute.HpNoChanged ? 0 : change;
            ShowFloatText(healed, $"+{healed}", "#b9ff67");
        }
        else if (crit == CritType.MissDamage)
        {
            // A miss is asked for before the losses, so it shows its icon whatever the loss. A
            // plain 0 shows nothing.
            ShowFloatText(change, QellExternsion.GetIcon("Miss"), "#ff8041");
        }
        else if (change < 0 && crit == CritType.HighDamage)
        {
            ShowFloatText(change, $"{LocalizationManager.Instance.GetString("Critical")}{change}", "#ff4160");
        }
        else if (change < 0)
        {
            ShowFloatText(change, $"{change}", "#ff8041");
        }
    }

    // Numbers that start together fly apart by their count.
    private void ShowFloatText(int number, string content, string colour)
    {
        var text = new HealthChangeFloatingString { number = number, content = content, displayColor = Color.Parse(colour) };
        // Three texts at once get 1, 2 and 3; each gives its place back after 0.1 seconds.
        Util_UIAnimation.Instance?.TMTransform(text, isPlayer, ++floatingTextNum, null);
        Tweens.Delay(StaggerSeconds, () => floatingTextNum--).SetTarget(Object);
    }
}
