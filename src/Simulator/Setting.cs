namespace Dusmere.Simulator;

using System;
using System.CommandLine;

/// <summary>An option of the command line, and what it changes in the <see cref="Options"/>.</summary>
internal sealed class Setting : Option<string>
{
    private readonly Func<Options, string, Options?> change;

    /// <param name="name">With its dashes.</param>
    /// <param name="values">What it takes, for the help and for complaints.</param>
    /// <param name="description">For the help.</param>
    /// <param name="change">Gives none when the value makes no sense.</param>
    public Setting(string name, string values, string description, Func<Options, string, Options?> change)
        : base(name)
    {
        (HelpName, Description, Arity) = (values, description, ArgumentArity.ExactlyOne);
        this.change = change;
        Validators.Add(given =>
        {
            if (given.Tokens is [var word] && change(new Options(), word.Value) is null)
            {
                given.AddError($"{name} <{values}>: \"{word.Value}\" makes no sense.");
            }
        });
    }

    /// <summary>A switch without a value.</summary>
    public Setting(string name, string description, Func<Options, Options> change)
        : this(name, "", description, (options, _) => change(options)) => Arity = ArgumentArity.Zero;

    public Options Apply(ParseResult words, Options options) =>
        words.GetResult(this) is { } given ? change(options, given.Tokens is [var word] ? word.Value : "")! : options;
}
