namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;

/// <summary>A function entry that was read: which function, with which parameters. Shared by all intentions of its row.</summary>
public abstract class BattleDataFunctionBase(FunctionBase function, ParameterText text)
{
    private const int KeptLayers = 32;

    private BattleDataFunctionBase?[]? byLayer;

    public FunctionBase Function { get; } = function;

    public ParameterText Text { get; } = text;

    /// <summary>Reads an entry, its key first; nothing when it can't be read, which is logged.</summary>
    public static BattleDataFunctionBase? ParseFunction(IReadOnlyList<string> content, IntentionDefinition intention)
    {
        var function = FunctionLogicManager.Instance.Find(content[0]);
        if (function is null)
        {
            Debug.LogErrorFormat("function [{0}] not implement! ", content[0]);
            return null;
        }

        return function.Parse(new ParameterText(content), intention);
    }

    /// <summary>The entry with each flagged parameter taken times the layers of the buff it belongs to.</summary>
    public BattleDataFunctionBase ForLayer(int layer, IntentionDefinition intention)
    {
        string flags = intention.Row.isFunctionByBuffLayer ?? "0";
        if (flags is "0" or "" || Text.Count == 0)
        {
            return this;
        }

        if (layer is < 0 or >= KeptLayers)
        {
            return Scale(layer, flags, intention);
        }

        byLayer ??= new BattleDataFunctionBase?[KeptLayers];
        return byLayer[layer] ??= Scale(layer, flags, intention);
    }

    private static string Scale(string piece, int layer)
    {
        if (int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int whole))
        {
            return (whole * layer).ToString(CultureInfo.InvariantCulture);
        }

        return float.TryParse(piece, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
            ? (number * layer).ToString(CultureInfo.InvariantCulture)
            : piece;
    }

    private BattleDataFunctionBase Scale(int layer, string cell, IntentionDefinition intention)
    {
        string[] flags = cell.Split(';', StringSplitOptions.RemoveEmptyEntries);
        if (flags is ["0"])
        {
            return this;
        }

        if (flags.Length != Text.Count)
        {
            Debug.LogError("Buff layer doesn't effect!'isFunctionByBuffLayer' params doen't fit 'function'" + intention.Row.proro_key_1);
            return this;
        }

        var scaled = new List<string>(Text.Pieces);
        for (int i = 0; i < flags.Length; i++)
        {
            scaled[i + 1] = flags[i] == "1" ? Scale(scaled[i + 1], layer) : scaled[i + 1];
        }

        return Function.Parse(new ParameterText(scaled), intention) ?? this;
    }
}

public sealed class BattleDataParaFunction<T>(FunctionBase function, ParameterText text, T value) : BattleDataFunctionBase(function, text)
{
    public T Value { get; } = value;
}

public sealed class BattleDataParaFunction<T1, T2>(FunctionBase function, ParameterText text, T1 value1, T2 value2)
    : BattleDataFunctionBase(function, text)
{
    public T1 Value1 { get; } = value1;

    public T2 Value2 { get; } = value2;
}
