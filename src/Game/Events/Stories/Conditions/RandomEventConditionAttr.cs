namespace Dusmere.Game;

/// <summary>Files a condition under its key.</summary>
public sealed class RandomEventConditionAttr(string key) : RuleAttribute<RandomEventCondition>(key);
