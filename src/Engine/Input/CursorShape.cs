/*
 * Lists the cursor looks; Arrow, being zero, is the default.
 */
namespace Dusmere.Engine;

public enum CursorShape
{
    Arrow,
    Hand,
    Text,
}
