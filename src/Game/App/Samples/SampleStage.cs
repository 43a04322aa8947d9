namespace Dusmere.Game;

/// <summary>What a window needs around it to be shown. <see cref="SampleStages"/> sets it up.</summary>
public enum SampleStage
{
    /// <summary>The tables and a new account, in a scene with nothing in it.</summary>
    Empty,

    Camp,

    /// <summary>A run of the warrior that has just begun.</summary>
    Run,

    /// <summary>The hero's first turn in a battle of that run.</summary>
    Battle,
}
