namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Files an effect under its key, in upper case.</summary>
public sealed class RandomEventEffectAttr(string effectKey, string form) : RuleAttribute<RandomEventEffect>("storyCommand", effectKey, form)
{
    public override char Separator => ':';
}
