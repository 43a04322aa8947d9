namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>One command of a story's cell: a precheck, a condition or an effect. It keeps nothing but its parameters.</summary>
public abstract class StoryCommand
{
    /// <summary>The key of what speaks against it as things are now, which the page says below the button; none as a rule.</summary>
    public virtual string? Remark => null;

    protected static RandomEventEffectDelegates Delegates => RandomEventEffectDelegates.Instance;

    /// <summary>Reads the parameters; a <see cref="System.FormatException"/> drops the command.</summary>
    /// <param name="cmdParams">The command's words, its key first.</param>
    public virtual void Init(List<string> cmdParams)
    {
    }

    /// <summary>A new command of the same class, with the parameters of these words.</summary>
    internal StoryCommand With(List<string> cmdParams)
    {
        var command = (StoryCommand)MemberwiseClone();
        command.Init(cmdParams);
        return command;
    }
}
