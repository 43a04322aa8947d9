namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A prompt with nothing to decide: the player has only to see it.</summary>
public abstract class Notice : Prompt
{
    /// <summary>It tells of something that the player has just picked himself, so there is no need to study it.</summary>
    public bool IsPicked { get; init; }

    public override IEnumerable<Answer> Answers => [new(nameof(Confirm), Confirm)];

    public void Confirm() => Finish();
}
