namespace Dusmere.Game;

/// <summary>The word by which condition texts name what is measured.</summary>
public sealed class ConditionAttr(string key) : RuleAttribute<ConditionLogicBase>(key);
