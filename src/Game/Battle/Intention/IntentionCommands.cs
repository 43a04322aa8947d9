/*
 * Collects what one intention's functions queued, in a list that callers can also reach directly.
 * AddCommond appends, Insert shifts the commands from the index onward back by one, and the type
 * queries search from the front.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text;

/// <summary>An intention with the strike commands that its functions queued, in order.</summary>
public sealed class IntentionCommands
{
    /// <summary>
    /// Null until assigned within the assembly; ToString reads its keyName, so it must be set
    /// before that.
    /// </summary>
    public BattleData_Intention Intention { get; internal set; } = null!;

    public List<BaseBattleStrikeCommand> Commands { get; } = [];

    public int Count => Commands.Count;

    public BaseBattleStrikeCommand this[int index] => Commands[index];

    public void AddCommond(BaseBattleStrikeCommand command) => Commands.Add(command);

    public void Insert(int index, BaseBattleStrikeCommand command) => Commands.Insert(index, command);

    public bool IsCommandsEmpty() => Commands.Count == 0;

    public bool HasImmuneOrCounterCommand() => Commands.Exists(static command => command is StrikeCommandImmune or StrikeCommandCounter);

    /// <summary>
    /// Derived types match too; of two fitting commands, the one at the lower index is returned.
    /// </summary>
    public T? GetCmd<T>() where T : BaseBattleStrikeCommand
    {
        foreach (var command in Commands)
        {
            if (command is T found)
            {
                return found;
            }
        }

        return null;
    }

    public bool IsHasCmd<T>() where T : BaseBattleStrikeCommand => GetCmd<T>() is not null;

    public string GetCmdNames()
    {
        var names = new StringBuilder();
        foreach (var command in Commands)
        {
            // The space comes before each name, so no commands give an empty text.
            names.Append(' ').Append(command.GetType().Name);
        }

        return names.ToString();
    }

    public override string ToString() => Intention.keyName;
}
