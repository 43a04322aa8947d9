namespace Dusmere.Game;

/// <summary>The word by which condition texts name what is measured. Its form begins with the operator.</summary>
public sealed class ConditionAttr(string key, string form = "comparison;int") : RuleAttribute<ConditionLogicBase>("condition", key, form);
