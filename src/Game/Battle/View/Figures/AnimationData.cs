namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>How one figure fights.</summary>
[Authored]
public sealed class AnimationData
{
    /// <summary>The name that stands for a caster's own spell.</summary>
    public const string Magic = "EffectsMagic";

    /// <summary>The figure's name, without its set.</summary>
    public string Figure { get; set; } = "";

    public float inBattleScale { get; set; } = 1;

    /// <summary>Room between it and its opponent when it strikes; its movement carries it the rest of the way.</summary>
    public float targetOffset { get; set; } = 0.1f;

    /// <summary>What its light blows leave on the opponent.</summary>
    public string EffectsPhysical1 { get; set; } = "EffectsPhysicalBlunt1";

    /// <summary>What its heavy blows leave; none: the same.</summary>
    public string? EffectsPhysical2 { get; set; }

    public string? EffectsPhysical3 { get; set; }

    public string EffectsMagic { get; set; } = "EffectsInk";

    /// <summary>A template that comes along with the figure.</summary>
    public string? Prop { get; set; }

    /// <summary>Its own effect for a name that only stands for a blow; any other name stays as it is.</summary>
    public string Resolve(string effect) => effect switch
    {
        "EffectsPhysical1" => EffectsPhysical1,
        "EffectsPhysical2" => EffectsPhysical2 ?? EffectsPhysical1,
        "EffectsPhysical3" => EffectsPhysical3 ?? EffectsPhysical2 ?? EffectsPhysical1,
        Magic => EffectsMagic,
        _ => effect,
    };
}
