namespace Dusmere.Game;

/// <summary>The word by which intention rows name an effect function.</summary>
public sealed class BattleFunctionAttribute(string key, string form) : RuleAttribute<FunctionBase>("function", key, form);
