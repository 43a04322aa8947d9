/*
 * Searches groups of strike commands for type T and stops at the first group that has it; an empty
 * list gives false.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

internal static class FlowConditions
{
    public static bool Has<T>(IReadOnlyList<IntentionCommands> groups) where T : BaseBattleStrikeCommand
    {
        foreach (var group in groups)
        {
            if (group.IsHasCmd<T>())
            {
                return true;
            }
        }

        return false;
    }
}
