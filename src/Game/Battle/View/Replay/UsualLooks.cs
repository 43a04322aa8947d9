/*
 * Works out a look from an intention's commands alone and keeps no state. IntentionLook calls
 * MovesOf when the intention has no action of its own, and On once for each side, and lets what
 * the row says go first. On walks the commands in order, keeps those aimed at its side and has Of
 * turn each into an effect, words and a mood. BattleAnimManager asks GestureOf for a movement when
 * no waiting group acts the card out.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>The movement, effect and words that go with what an intention did, for the rows that name none.</summary>
public static class UsualLooks
{
    public const string Missile = "EffectsMissile";

    /// <summary>From so much damage on a blow is a heavy one.</summary>
    private const int HeavyBlow = 12;

    /// <summary>
    /// The names must be states of RoleAnimator. With two in the list,
    /// BattleAnimEvtPlayIntentionRoleAnim.GetRandomAttack can vary the blow.
    /// </summary>
    private static readonly string[] Blows = ["Attacking1", "Attacking2"];
    private static readonly string[] Spells = ["SpellcastingShoot"];

    /// <summary>A card or a skill that hurts the opponent is acted out. What buffs do happens by itself.</summary>
    public static IReadOnlyList<string> MovesOf(CapturedBattleData captured)
    {
        // The first damage to the opponent decides, even if it came to 0: a magic hit followed by
        // a physical one gives the spell movement.
        foreach (var command in captured.strikeComonds)
        {
            if (command is StrikeCommandDamage { isTargetSelf: false } hit && captured.Intention is { IsBuffIntention: false })
            {
                return hit.damageType == DamageType.MagicDamage ? Spells : Blows;
            }
        }

        // With no movement, AnimDataUnit passes its first step without waiting, and
        // IntentionLook.IsShown depends on the effects alone.
        return [];
    }

    /// <summary>
    /// How a card is played whose effects move nobody: pointing at the opponent, or bending down and lifting something up.
    /// </summary>
    public static string GestureOf(BattleData_Card card) =>
        card.intentions.Any(static effect => !effect.isTargetSelf) ? "SpellcastingShoot" : "SpellcastingBuff3";

    /// <summary>The effect of the first thing that happened to a side, and the words of the first that has any.</summary>
    public static SideLook On(bool isPlayer, CapturedBattleData captured)
    {
        // The intention must be set if there is a damage command, as EffectOf reads it.
        // IntentionLook.Of checks that before it calls.
        SideLook look = default;
        foreach (var command in captured.strikeComonds)
        {
            // The second half always matches; it only gives the look a name, and is worked out
            // just for commands on this side.
            if (IsAimedAtPlayer(command) == isPlayer && Of(command, captured) is var next)
            {
                // Effect and words may come from different commands, and the mood goes with the
                // words. A plain hit for 5 followed by a harmful buff with an icon gives
                // EffectsPhysical1 with the buff's words and Mood.Bad; words of later commands are
                // dropped.
                look = new SideLook(look.Effect ?? next.Effect, look.Text ?? next.Text, look.Text is null ? next.Mood : look.Mood);
            }
        }

        return look;
    }

    /// <summary>
    /// An added buff is placed by the role that receives it, any other command by its own target
    /// flag.
    /// </summary>
    private static bool IsAimedAtPlayer(BaseBattleStrikeCommand command) =>
        command is StrikeCommandRoleAddBuff buff ? buff.AimRoleToAddBuff.isPlayer : command.IsTargetPlayer;

    /// <summary>
    /// The first arm that fits wins, so narrow ones stand above wide ones: a
    /// StrikeCommandFreezeCardBySelect that is too soon must meet EffectsBlock before the
    /// unconditional EffectsFrost. A loss of health that carries its Damage matches no arm, which
    /// leaves the picture to the damage command. The check for a dead monster covers all three daze
    /// commands. Whatever falls through gives an empty look, and On goes on to the next command.
    /// </summary>
    private static SideLook Of(BaseBattleStrikeCommand command, CapturedBattleData captured) => command switch
    {
        StrikeCommandDamage hit => new(EffectOf(hit, captured.Intention!)),
        StrikeCommandHealthPointsChange { Damage: null, DHp: < 0 } => new("EffectsWound"),
        StrikeCommandHealthPointsChange { DHp: > 0 and not ChangeAttribute.HpNoChanged } => new("EffectsHeal"),
        StrikeCommandChangeMaxHealth { m_MaxHpChangeValue: var change and not 0 } => Change("FloatMaxHp", change),
        StrikeCommandRoleAddBuff { RealBuffChangeLayer: > 0 } gain => Of(gain, captured),
        StrikeCommandActionChange { isCost: false, isSetValue: false, RealChange: var change and not 0 } => Change("FloatAction", change),
        StrikeCommandAddGold { deltaGold: > 0 } gold => new("EffectsGetGold", Words("FloatGold", gold.deltaGold), Mood.Good),
        StrikeCommandAddGold { deltaGold: < 0 } gold => Change("FloatGold", gold.deltaGold),
        StrikeCommandDizznessChange { IsFromAttack: false, DizznessValue: > 0, IsTargetPlayer: false }
            or StrikeCommandChangeStunCount or StrikeCommandMaxDizzChange when !captured.battleDataCenter.BattleDataMonster.IsDead =>
                new("EffectsDaze"),
        StrikeCommandRandomFreezeCard { IsTooSoon: true } or StrikeCommandFreezeCardBySelect { IsTooSoon: true }
            or StrikeCommandDiscardBase { IsTooSoon: true } => new("EffectsBlock", LocalizationManager.Instance.GetString("FloatOwedTurn")),
        StrikeCommandRandomFreezeCard { HasFrozen: true } or StrikeCommandFreezeCardBySelect => new("EffectsFrost"),
        StrikeCommandExtraRound => new("EffectsSpecialBuff", LocalizationManager.Instance.GetString("FloatExtraTurn"), Mood.Good),
        StrikeCommandImmune => new("EffectsBlock", LocalizationManager.Instance.GetString("FloatImmune")),
        StrikeCommandCounter => new("EffectsDebuff", LocalizationManager.Instance.GetString("FloatCountered"), Mood.Bad),
        StrikeCommandRebound => new("EffectsBlock", LocalizationManager.Instance.GetString("FloatRebound")),
        StrikeCommandAddCriticalRate or StrikeCommandAddCriticalDamage or StrikeCommandAddFlee or StrikeCommandAddPsionic
            or StrikeCommandManaPointsChange or StrikeCommandManaPointTemporaryChange or StrikeCommandManaCost { modifyValue: > 0 }
            or StrikeCommandAddMaxAction or StrikeCommandSetNextCardTwice
            or StrikeCommandChangeCosts or StrikeCommandAddCostRandom { CardsChanged.Count: > 0 } =>
                new(command.isTargetSelf ? "EffectsBuff" : "EffectsDebuff"),
        _ => default,
    };

    /// <summary>
    /// The order matters. A miss is tested before a value of 0, or it would look like a block.
    /// Magic turned on oneself shows EffectsWound, not its element. Damage from a buff is settled
    /// before the weight of the blow, so even 20 gives EffectsPhysicalStab1. An ordinary hit for 11
    /// gives EffectsPhysical1, and one for 12 or a HighDamage critical gives EffectsPhysical2.
    /// </summary>
    private static string EffectOf(StrikeCommandDamage hit, BattleData_Intention intention) => hit switch
    {
        { critData.CritType: CritType.MissDamage } => "EffectsMiss",
        _ when hit.getDamageValue() == 0 => "EffectsBlock",
        { isTargetSelf: true } or { damageType: DamageType.TrueDamage } => "EffectsWound",
        { damageType: DamageType.MagicDamage } => SpellOf(intention.IsCardIntention ? intention.IntentionFrom!.cardBelongTo : null),
        { damageType: DamageType.PiercingDamage } => "EffectsPhysicalStab2",
        _ when intention.IsBuffIntention => "EffectsPhysicalStab1",
        _ when hit.getDamageValue() >= HeavyBlow || hit.critData.CritType == CritType.HighDamage => "EffectsPhysical2",
        _ => "EffectsPhysical1",
    };

    /// <summary>
    /// Without a card the element is null, which ends in the last arm like any element not listed.
    /// </summary>
    private static string SpellOf(BattleData_Card? card) => (ElementType?)card?.Element switch
    {
        ElementType.Fire => "EffectsFire",
        ElementType.Ice => "EffectsFrost",
        ElementType.Electrical => "EffectsLightning",
        ElementType.Dark => "EffectsSoul",
        _ => AnimationData.Magic,
    };

    // A buff without an icon works unseen. One from the opponent is taken to be bad news.
    private static SideLook Of(StrikeCommandRoleAddBuff gain, CapturedBattleData captured)
    {
        // A shield has no words, whoever gave it.
        if (gain.GetBuffChangedID == BuffLogicManager.Shield)
        {
            return new("EffectsShield");
        }

        // An empty look leaves room for the effect and words of a later command.
        if (ConfigureManager.Instance.Getbuff(gain.GetBuffChangedID) is not { } row || !row.buffIcon.IsHasContent())
        {
            return default;
        }

        // Poison is bad even when the actor gives it to itself.
        bool isBad = gain.AimRoleToAddBuff.isPlayer != captured.IsActionPlayer || row.id == BuffLogicManager.Poison;
        // The icon is a sprite tag inside the text. The number of layers is added only for a buff
        // that overlays: 3 layers end in " +3", otherwise the name stands alone.
        string words = $"<sprite=\"CardBuffIcons\" name=\"{row.buffIcon}\">{row.NameCH()}"
            + (row.isOverlay != 0 ? $" +{gain.RealBuffChangeLayer}" : "");
        return new(isBad ? "EffectsDebuff" : "EffectsBuff", words, isBad ? Mood.Bad : Mood.Good);
    }

    /// <summary>
    /// Callers pass no 0, which would be shown as a loss.
    /// </summary>
    private static SideLook Change(string textKey, int by) =>
        new(by > 0 ? "EffectsBuff" : "EffectsDebuff", Words(textKey, by), by > 0 ? Mood.Good : Mood.Bad);

    /// <summary>
    /// The sign is always written: 3 becomes "+3" and -2 becomes "-2".
    /// </summary>
    private static string Words(string textKey, int by) => $"{LocalizationManager.Instance.GetString(textKey)} {by:+0;-0}";
}
