namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A card row with its cells read: shared by all battle cards of that id, never changed.</summary>
public sealed class CardDefinition
{
    private int? usualPoints;
    private bool? isCopying;

    internal CardDefinition(NewCard row, BattleTables tables)
    {
        Row = row;
        SavedValues = CardSavedValue.GetCardValueConfig(row)?.ToArray() ?? [];
        BacklightColor = Color.TryParse(row.backlightColor, out var color) ? color : null;
        if (row.Intentions is null)
        {
            return;
        }

        // A card without any intention costs nothing and never leaves the hand: it isn't meant to be played.
        if (row.Intentions.Trim() != StringExtend.EmptyCell)
        {
            Intentions =
            [
                new IntentionDefinition(SyntheticIntention.CreateCardCostIntention(row.id.ToString(CultureInfo.InvariantCulture))),
                .. tables.Intentions(row.Intentions),
                SyntheticIntention.Finish,
            ];
        }

        Conditions = ConditionList.Parse(row.Conditions, out bool isLogicNot, () =>
            Debug.LogErrorFormat("Card {0} condition format error {1}", row.name, row.Conditions));
        IsConditionLogicNot = isLogicNot;
        SpecialBackColorconditions = ConditionList.Parse(row.backlightCondition, out isLogicNot, () =>
            Debug.LogErrorFormat("[Card backlightCondition][key:{0}][conditions] format is error!", row.name));
        IsLightConditionLogicNot = isLogicNot;
        RowConditions.ReportFaults(row.id, [.. Conditions, .. SpecialBackColorconditions]);
    }

    public NewCard Row { get; }

    /// <summary>The cost first, then the effects, the finish last; empty for a card that is never played.</summary>
    public IReadOnlyList<IntentionDefinition> Intentions { get; } = [];

    public IReadOnlyList<IntentionDataConditionBase> Conditions { get; } = [];

    public IReadOnlyList<IntentionDataConditionBase> SpecialBackColorconditions { get; } = [];

    public bool IsConditionLogicNot { get; }

    public bool IsLightConditionLogicNot { get; }

    /// <summary>The light of the card while its backlight conditions fit; none: the usual one.</summary>
    public Color? BacklightColor { get; }

    public float[] SavedValues { get; }

    /// <summary>Makes copies of cards.</summary>
    public bool IsCopying => isCopying ??= Intentions.Any(static effect =>
        Array.Exists(effect.Functions, static function => function.Function is ICopiesCards));

    /// <summary>
    /// The damage or shield that the card gives when nothing helps or hinders it, with all its blows: its number in a battle is
    /// good or bad news beside this one. 0 where only a battle can tell.
    /// </summary>
    public int UsualPoints => usualPoints ??= int.Max(Row.CardfaceNum, Intentions.Sum(UsualPointsOf) * (1 + Row.EffecTwice));

    private int UsualPointsOf(IntentionDefinition effect) =>
        effect.Conditions.Length > 0 || effect.Functions is not [{ Text: var text, Function: var function }] ? 0
        : !Row.IsHasCardShieldPoint() ? (function is FunctionLogicDamageBase && !effect.IsTargetSelf ? text.Int(1) : 0)
        : text.Key == "AddBuff" && text.Int(1) == BuffLogicManager.Shield && effect.IsTargetSelf ? text.Int(2) : 0;
}
