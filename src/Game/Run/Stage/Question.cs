namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Yes or no. The texts are language keys; the flow goes on after the answer's action.</summary>
public sealed class Question(string titleKey, string textKey, Action yes, Action? no = null) : Prompt
{
    public string TitleKey { get; } = titleKey;

    public string TextKey { get; } = textKey;

    /// <summary>What fills the places {0}, {1} ... of both texts.</summary>
    public object[] Arguments { get; init; } = [];

    public override IEnumerable<Answer> Answers => [new(nameof(Yes), Yes), new(nameof(No), No)];

    public void Yes() => Decide(yes);

    public void No() => Decide(no);

    private void Decide(Action? answer) => Finish(done => (answer + done)());
}
