namespace Dusmere.Game;

/// <summary>
/// A function with one parameter: int, float, or <see cref="ParameterText"/> for one that reads any number of parameters
/// itself.
/// </summary>
public abstract class FunctionVKRBattleBase<T> : FunctionBase
{
    /// <summary>The first pass.</summary>
    protected virtual void Execute(T value)
    {
    }

    /// <summary>The second pass.</summary>
    protected virtual void ExecuteTargetOtherCommonds(T value)
    {
    }

    /// <summary>How many parameters there must be; below 0: any number.</summary>
    protected virtual int ParameterCount => typeof(T) == typeof(ParameterText) ? -1 : 1;

    internal sealed override BattleDataFunctionBase? Parse(ParameterText text, IntentionDefinition intention)
    {
        if (ParameterCount >= 0 && text.Count != ParameterCount)
        {
            Debug.LogErrorFormat("Func {0} : paras count error, need[{1}], now [{2}]", text, ParameterCount, text.Count);
            return null;
        }

        return new BattleDataParaFunction<T>(this, text, FunctionParameter.Read<T>(text, 1));
    }

    protected sealed override void ExecuteBase(BattleDataFunctionBase data) => Execute(((BattleDataParaFunction<T>)data).Value);

    protected sealed override void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data) =>
        ExecuteTargetOtherCommonds(((BattleDataParaFunction<T>)data).Value);
}

/// <summary>A function with two parameters, each an int, a float or a text.</summary>
public abstract class FunctionVKRBattleBase<T1, T2> : FunctionBase
{
    /// <summary>The first pass.</summary>
    protected virtual void Execute(T1 value1, T2 value2)
    {
    }

    /// <summary>The second pass.</summary>
    protected virtual void ExecuteTargetOtherCommonds(T1 value1, T2 value2)
    {
    }

    internal sealed override BattleDataFunctionBase? Parse(ParameterText text, IntentionDefinition intention)
    {
        if (text.Count != 2)
        {
            Debug.LogErrorFormat("Func {0} : paras count error, need[{1}], now [{2}]", text, 2, text.Count);
            return null;
        }

        if (string.IsNullOrWhiteSpace(text[1]) || string.IsNullOrWhiteSpace(text[2]))
        {
            Debug.LogErrorFormat("{0} parse func error {1}", intention.Name, text);
            return null;
        }

        return new BattleDataParaFunction<T1, T2>(this, text, FunctionParameter.Read<T1>(text, 1), FunctionParameter.Read<T2>(text, 2));
    }

    protected sealed override void ExecuteBase(BattleDataFunctionBase data)
    {
        var entry = (BattleDataParaFunction<T1, T2>)data;
        Execute(entry.Value1, entry.Value2);
    }

    protected sealed override void ExecuteTargetOtherCommondsBase(BattleDataFunctionBase data)
    {
        var entry = (BattleDataParaFunction<T1, T2>)data;
        ExecuteTargetOtherCommonds(entry.Value1, entry.Value2);
    }
}
