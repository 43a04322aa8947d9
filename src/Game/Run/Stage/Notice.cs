namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A prompt with nothing to decide: the player has only to see it.</summary>
public abstract class Notice : Prompt
{
    public override IEnumerable<Answer> Answers => [new(nameof(Confirm), Confirm)];

    public void Confirm() => Finish();
}
