/*
 * Forwards the tag to InitAndStart and does nothing else itself.
 */
namespace Dusmere.Game;

public sealed partial class StopwatchManager
{
    public void Init(string tag) => InitAndStart(tag);
}
