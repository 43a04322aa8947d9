/*
 * Hands the given time to DelayTime without checking its range.
 */
namespace Dusmere.Game;

public partial class UIShowTopTip
{
    public void SetDelayTime(float time) => DelayTime = time;
}
