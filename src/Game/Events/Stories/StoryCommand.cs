namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>One command of a story's cell: a precheck, a condition or an effect. It keeps nothing but its parameters.</summary>
public abstract class StoryCommand
{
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
