namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>All effect functions by the key that the tables use.</summary>
public sealed class FunctionLogicManager : Singleton<FunctionLogicManager>
{
    private readonly Dictionary<string, FunctionBase> functions = [];

    public FunctionLogicManager() => RuleTable.Fill(functions);

    public IReadOnlyCollection<string> Keys => functions.Keys;

    public FunctionBase? Find(string key) => functions.GetValueOrDefault(key);
}
