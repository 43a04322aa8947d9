namespace Dusmere.Engine;

/// <summary>What a curve gives outside its keys.</summary>
public enum CurveWrap
{
    /// <summary>The value of the nearest key.</summary>
    Clamp,
    Loop,

    /// <summary>Back and forth.</summary>
    PingPong,
}
