/*
 * Adds a toggle row that releases the butterfly through OnMap, ignoring the argument it is handed.
 */
namespace Dusmere.Game;

public sealed partial class UICheatInside
{
    partial void AddOlderRows() => AddToggleValue("放出蝴蝶", OnMap(static _ => MapButterfly.Release()));
}
