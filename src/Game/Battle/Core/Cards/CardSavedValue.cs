namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;
using Dusmere.ProtoConfig;

/// <summary>The numbers that a card's effects and texts use; counted from 1.</summary>
public sealed partial class CardSavedValue
{
    private readonly BattleData_Card card;
    private float[] values;
    private float[] valuesConfig;

    internal CardSavedValue(BattleData_Card card, float[] configured)
    {
        this.card = card;
        valuesConfig = configured;
        values = configured;
    }

    internal float[] Values
    {
        get => values;
        set => values = value;
    }

    /// <summary>Reading outside the list gives 0, writing there does nothing.</summary>
    public float this[int index]
    {
        get => index >= 1 && index <= values.Length ? values[index - 1] : 0;
        set
        {
            if (index < 1 || index > values.Length || values[index - 1] == value)
            {
                return;
            }

            // The array may be shared with the card's row, with a copy or with the state before a preview.
            card.Touch();
            values = [.. values];
            values[index - 1] = value;
        }
    }

    /// <summary>The configured numbers of a row, read up to the first that is none; nothing for a cell without content.</summary>
    public static List<float>? GetCardValueConfig(NewCard row)
    {
        if (!row.SavedValues.IsHasContent())
        {
            return null;
        }

        var numbers = new List<float>();
        foreach (string piece in row.SavedValues.ToParaList(';'))
        {
            if (!float.TryParse(piece, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
            {
                break;
            }

            numbers.Add(number);
        }

        return numbers;
    }

    public void CopyValues(CardSavedValue? other)
    {
        if (other is not null)
        {
            card.Touch();
            values = other.values;
            valuesConfig = other.valuesConfig;
        }
    }

    /// <summary>-1, 0 or 1 as a value, counted from 0, is below, at or above what the table says.</summary>
    public int CompareWithConfig(int index) =>
        index >= 0 && index < values.Length && index < valuesConfig.Length ? Math.Sign(values[index].CompareTo(valuesConfig[index])) : 0;

    /// <summary>The number on the card's face: as it was printed, or what has become of the value behind it.</summary>
    public int OnFace(int printed)
    {
        for (int i = 0; i < valuesConfig.Length; i++)
        {
            if (valuesConfig[i] == printed && CompareWithConfig(i) != 0)
            {
                return (int)values[i];
            }
        }

        return printed;
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (float value in values)
        {
            text.Append(CultureInfo.InvariantCulture, $" {value}");
        }

        return text.ToString();
    }
}
