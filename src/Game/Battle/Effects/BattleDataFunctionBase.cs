namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>A function entry that was read: which function, with which parameters. Shared by all intentions of its row.</summary>
public abstract class BattleDataFunctionBase(FunctionBase function, ParameterText text)
{
    private const int KeptLayers = 32;

    private BattleDataFunctionBase?[]? byLayer;
    private string[]? layerFlags;

    public FunctionBase Function { get; } = function;

    public ParameterText Text { get; } = text;

    /// <summary>Reads an entry, its key first; nothing when it can't be read, which is logged.</summary>
    public static BattleDataFunctionBase? ParseFunction(IReadOnlyList<string> content, IntentionDefinition intention)
    {
        LogBattle.LogParseFunction(intention, content);
        var function = FunctionLogicManager.Instance.Find(content[0]);
        if (function is null)
        {
            Debug.LogErrorFormat("function [{0}] not implement! ", content[0]);
            return null;
        }

        var entry = function.Parse(new ParameterText(content), error =>
            Debug.LogErrorFormat("{0} ({1})", error, intention.Row.proro_key_1));
        entry?.ReadLayerFlags(intention);
        return entry;
    }

    /// <summary>The entry with each flagged parameter taken times the layers of the buff it belongs to.</summary>
    public BattleDataFunctionBase BuffLayerEffect(int layer)
    {
        if (layerFlags is not { } flags)
        {
            return this;
        }

        byLayer ??= new BattleDataFunctionBase?[KeptLayers];
        return layer is >= 0 and < KeptLayers ? byLayer[layer] ??= Scale(layer, flags) : Scale(layer, flags);
    }

    public override string ToString() => Text.Text;

    private BattleDataFunctionBase Scale(int layer, string[] flags) => Function.Bind(Text.Times(layer, place => flags[place - 1] == "1"));

    private void ReadLayerFlags(IntentionDefinition intention)
    {
        string[] flags = (intention.Row.isFunctionByBuffLayer ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries);
        if (flags is [] or ["0"] || Text.Count == 0)
        {
            return;
        }

        if (flags.Length == Text.Count)
        {
            layerFlags = flags;
        }
        else
        {
            Debug.LogErrorFormat(
                "Buff layer doesn't effect!'isFunctionByBuffLayer' params doen't fit 'function' ({0})", intention.Row.proro_key_1);
        }
    }
}
