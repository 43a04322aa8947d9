/*
 * Gives effect functions typed parameters, so that a subclass handles plain values instead of
 * table text. Parse drops or rejects blank pieces, the base class checks the signature, and Bind
 * stores the converted values in an entry together with the function. When the entry runs,
 * ExecuteBase or ExecuteTargetOtherCommondsBase casts it back and passes its values to the
 * matching pass. Both passes are empty by default, so a function overrides just the one it needs.
 */
namespace Dusmere.Game;

using System;

/// <summary>
/// A function with one parameter, an int or a float; or, with <see cref="ParameterText"/>, one that is handed the whole
/// entry.
/// </summary>
public abstract class FunctionVKRBattleBase<T> : FunctionBase
{
    protected override Signature Signature => IsText ? new(Form) : new(Signature.KindOf<T>()) { IsStrict = true };

    private static bool IsText => typeof(T) == typeof(ParameterText);

    /// <summary>
    /// Removing empty pieces closes the gap: a parameter that follows an empty one moves into its
    /// place. Pieces of only spaces stay.
    /// </summary>
    internal sealed override BattleDataFunctionBase? Parse(ParameterText text, Action<string> report) =>
        base.Parse(new ParameterText(Array.FindAll(text.Pieces, piece => piece.Length > 0)), report);

    internal sealed override BattleDataFunctionBase Bind(ParameterText text) =>
        new BattleDataParaFunction<T>(this, text, IsText ? (T)(object)text : text.Read<T>(1));

    /// <summary>The first pass.</summary>
    protected virtual void Execute(T value)
    {
    }

    /// <summary>The second pass.</summary>
    protected virtual void ExecuteTargetOtherCommonds(T value)
    {
    }

    protected sealed override void ExecuteBase(BattleDataFunctionBase data) => Execute(((BattleDataParaFunction<T>)data).Value);

    protected sealed override void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data) =>
        ExecuteTargetOtherCommonds(((BattleDataParaFunction<T>)data).Value);
}

/// <summary>A function with two parameters, each an int, a float or a text.</summary>
public abstract class FunctionVKRBattleBase<T1, T2> : FunctionBase
{
    protected override Signature Signature => new(Signature.KindOf<T1>(), Signature.KindOf<T2>());

    internal sealed override BattleDataFunctionBase? Parse(ParameterText text, Action<string> report)
    {
        // Rejected rather than dropped as with one parameter, because dropping the first would
        // move the second into its place.
        if (text.Count == 2 && Array.Exists(text.Pieces, string.IsNullOrWhiteSpace))
        {
            report($"{text.Key} parse func error {text}");
            return null;
        }

        return base.Parse(text, report);
    }

    internal sealed override BattleDataFunctionBase Bind(ParameterText text) =>
        new BattleDataParaFunction<T1, T2>(this, text, text.Read<T1>(1), text.Read<T2>(2));

    /// <summary>The first pass.</summary>
    protected virtual void Execute(T1 value1, T2 value2)
    {
    }

    /// <summary>The second pass.</summary>
    protected virtual void ExecuteTargetOtherCommonds(T1 value1, T2 value2)
    {
    }

    protected sealed override void ExecuteBase(BattleDataFunctionBase data)
    {
        // BuffLayerEffect may have supplied this entry, so its result must keep the same type
        // arguments or the cast throws.
        var entry = (BattleDataParaFunction<T1, T2>)data;
        Execute(entry.Value1, entry.Value2);
    }

    protected sealed override void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data)
    {
        var entry = (BattleDataParaFunction<T1, T2>)data;
        ExecuteTargetOtherCommonds(entry.Value1, entry.Value2);
    }
}
