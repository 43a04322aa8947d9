namespace Dusmere.Game;

/// <summary>How a buff shows on the figure that has it: a row's <c>locationEffectLoop</c>.</summary>
public enum BuffLoopEffectype
{
    /// <summary>Numbers of the figure's material change: "parts-number-value;...".</summary>
    Shader = 0,
    Head = 1,
    Body = 2,
    Foot = 3,

    /// <summary>Beside the figure's place; it stays there when the figure leaves.</summary>
    OutModel = 4,
    LeftHand = 5,
    RightHand = 6,

    /// <summary>The figure fades: "label-alpha".</summary>
    Alpha = 7,

    /// <summary>A copy of an effect for each layer: "effect-height-radius-first angle-step".</summary>
    Circle = 8,
}
