namespace Dusmere.InitialRewardEffect;

using Dusmere.Game;

/// <summary>Files a gift's effect under its key.</summary>
public sealed class InitialRewardEffectAttr(string key, string form) : RuleAttribute<IInitialRewardEffect>("startingGift", key, form);
