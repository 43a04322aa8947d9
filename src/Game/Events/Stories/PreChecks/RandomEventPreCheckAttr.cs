namespace Dusmere.Game;

/// <summary>Files a precheck under the words that follow NEED.</summary>
public sealed class RandomEventPreCheckAttr(string kind, string form) : RuleAttribute<RandomEventPreCheck>("need", kind, form)
{
    public override char Separator => ':';
}
