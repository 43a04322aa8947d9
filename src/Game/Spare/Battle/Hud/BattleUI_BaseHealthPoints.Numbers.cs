/*
 * Turns health and shield changes into coloured floating numbers and shows them one at a time.
 * Each change becomes a text, joins the queue and, if no timer is pending, starts one. ShowText
 * then takes one entry per tick and sets the next timer, until it finds the queue empty.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

// The older bar throws its numbers one after the other.
public abstract partial class BattleUI_BaseHealthPoints
{
    private readonly Queue<HealthChangeFloatingString> damageFloatingStrings = new();
    private Tween? nextNumber;
    private int _lastShieldInBuffChnage;

    private static (int Number, string Content, string Colour) JudgeStringAndColor(int change, CritType crit)
    {
        // The order of the cases matters. A gain ignores the crit type, and a miss is caught
        // before the plain zero, so a missed 0 still says "Miss", while any other 0 gets no text
        // and is dropped later.
        var texts = LocalizationManager.Instance;
        return (change, crit) switch
        {
            (ChangeAttribute.HpNoChanged, _) => (0, "+0", "#22B14C"),
            ( > 0, _) => (change, $"+{change}", "#22B14C"),
            (_, CritType.MissDamage) => (change, "Miss", "#A3A3A3"),
            (0, _) => (0, "", ""),
            (_, CritType.LowDamage) => (change, $"{texts.GetString("Miss")}{change}", "#00A2E8"),
            (_, CritType.HighDamage) => (change, $"{texts.GetString("Critical")}{change}", "#ED1C24"),
            _ => (change, $"{change}", "#FF8236"),
        };
    }

    private void ShowDamageText(int change, CritType crit) => ShowDamageTextAnimation(JudgeStringAndColor(change, crit));

    /// <summary>
    /// A change of 3 reads "+3" and of -3 "-3"; 0 gives no text, so nothing is queued.
    /// </summary>
    private void ExcuteShiledChange(int change) => ShowDamageTextAnimation((0, change == 0 ? "" : $"{change:+0;-0}", "#AABFEC"));

    private void ExcuteShieldChangeText(BattleEventShieldTextFresh notice)
    {
        // A notice with the same OriginLayer as the last one taken is skipped.
        if (notice.TargetIsPlayer == isPlayer && notice.OriginLayer != _lastShieldInBuffChnage)
        {
            _lastShieldInBuffChnage = notice.OriginLayer;
            ExcuteShiledChange(notice.ChangeLayer);
        }
    }

    private void ShowDamageTextAnimation((int Number, string Content, string Colour) text)
    {
        if (text.Content.Length > 0 && Object.IsActive && BattleAnimData.Instance is { } tuning)
        {
            damageFloatingStrings.Enqueue(new() { number = text.Number, content = text.Content, displayColor = Color.Parse(text.Colour) });
            // A pending timer is kept, so numbers arriving together wait their turn.
            nextNumber ??= Tweens.Delay(tuning.beAttackDelayTime, ShowText).SetTarget(this);
        }
    }

    private void ShowText()
    {
        // Cleared first: if the queue is empty, the next number must be able to start a timer
        // again.
        nextNumber = null;
        if (damageFloatingStrings.TryDequeue(out var next) && BattleAnimData.Instance is { } tuning)
        {
            Util_UIAnimation.Instance?.TMTransform(next, isPlayer, 0, null);
            nextNumber = Tweens.Delay(tuning.FloatingStringIntervalTime, ShowText).SetTarget(this);
        }
    }
}
