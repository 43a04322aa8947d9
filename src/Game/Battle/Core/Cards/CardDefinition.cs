namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.ProtoConfig;

/// <summary>A card row with its cells read: shared by all battle cards of that id, never changed.</summary>
public sealed class CardDefinition
{
    private static readonly float[] DefaultBacklight = [0.95f, 1, 0, 1];

    internal CardDefinition(NewCard row, BattleTables tables)
    {
        Row = row;
        SavedValues = CardSavedValue.GetCardValueConfig(row)?.ToArray() ?? [];
        BacklightColor = ReadColor(row.backlightColor) ?? DefaultBacklight;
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

        Conditions = ConditionList.Parse(row.Conditions, out bool isLogicNot, text =>
            Debug.LogErrorFormat("Card {0} condition format error {1}", row.name, text));
        IsConditionLogicNot = isLogicNot;
        BacklightConditions = ConditionList.Parse(row.backlightCondition, out isLogicNot, _ =>
            Debug.LogErrorFormat("[Card backlightCondition][key:{0}][conditions] format is error!", row.name));
        IsLightConditionLogicNot = isLogicNot;
        RowConditions.ReportFaults(row.id, [.. Conditions, .. BacklightConditions]);
    }

    public NewCard Row { get; }

    /// <summary>The cost first, then the effects, the finish last; empty for a card that is never played.</summary>
    public IReadOnlyList<IntentionDefinition> Intentions { get; } = [];

    public IReadOnlyList<IntentionDataConditionBase> Conditions { get; } = [];

    public IReadOnlyList<IntentionDataConditionBase> BacklightConditions { get; } = [];

    public bool IsConditionLogicNot { get; }

    public bool IsLightConditionLogicNot { get; }

    /// <summary>Red, green, blue and opacity, 0 to 1.</summary>
    public IReadOnlyList<float> BacklightColor { get; }

    public float[] SavedValues { get; }

    // #RGB, #RGBA, #RRGGBB or #RRGGBBAA.
    private static float[]? ReadColor(string? text)
    {
        var digits = text.AsSpan().Trim();
        if (digits.IsEmpty || digits[0] != '#')
        {
            return null;
        }

        digits = digits[1..];
        int width = digits.Length is 3 or 4 ? 1 : 2;
        if (digits.Length / width is not (3 or 4) || digits.Length % width != 0)
        {
            return null;
        }

        var color = new float[] { 0, 0, 0, 1 };
        for (int i = 0; i < digits.Length / width; i++)
        {
            if (!int.TryParse(digits.Slice(i * width, width), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int part))
            {
                return null;
            }

            color[i] = part / (width == 1 ? 15f : 255f);
        }

        return color;
    }
}
