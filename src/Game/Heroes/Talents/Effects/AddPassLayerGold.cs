namespace Dusmere.TalentEffect;

using Dusmere.Game;

/// <summary>Gold on every new floor.</summary>
[TalentEffectAttr("AddPassLayerGold", "int")]
public sealed class AddPassLayerGold() : ValueEffect<int>(JobDataIncrement.AddPassLayerGoldIncrement);
