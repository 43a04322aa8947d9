namespace Dusmere.Game;

/// <summary>An entry of a function with one parameter.</summary>
public sealed class BattleDataParaFunction<T>(FunctionBase function, ParameterText text, T value) : BattleDataFunctionBase(function, text)
{
    public T Value { get; } = value;
}

/// <summary>An entry of a function with two parameters.</summary>
public sealed class BattleDataParaFunction<T1, T2>(FunctionBase function, ParameterText text, T1 value1, T2 value2)
    : BattleDataFunctionBase(function, text)
{
    public T1 Value1 { get; } = value1;

    public T2 Value2 { get; } = value2;
}
