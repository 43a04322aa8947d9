namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Files an effect under its key, in upper case.</summary>
public sealed class RandomEventEffectAttr(string effectKey) : RuleAttribute<RandomEventEffect>(effectKey);
