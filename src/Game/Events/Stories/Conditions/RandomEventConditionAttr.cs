namespace Dusmere.Game;

/// <summary>Files a condition under its key.</summary>
public sealed class RandomEventConditionAttr(string key, string form) : RuleAttribute<RandomEventCondition>("storyCommand", key, form)
{
    public override char Separator => ':';
}
