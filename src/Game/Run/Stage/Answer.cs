namespace Dusmere.Game;

using System;

/// <summary>One thing that the player may do now, in the form that all prompts share.</summary>
/// <param name="Verb">The name of the prompt's method, such as <c>nameof(Take)</c>.</param>
/// <param name="Id">What it is done to: a card, a rune, a place in a list; 0 when the verb says it all.</param>
/// <param name="Give">Gives this answer.</param>
public readonly record struct Answer(string Verb, int Id, Action Give)
{
    public Answer(string verb, Action give) : this(verb, 0, give)
    {
    }

    public override string ToString() => Id == 0 ? Verb : $"{Verb} {Id}";
}
