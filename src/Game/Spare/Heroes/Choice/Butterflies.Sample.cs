/*
 * Raises the butterfly event half a second after filling, by a timer tied to the window.
 */
namespace Dusmere.Game;

internal sealed class HeroWithButterfliesSample : UIPickCharactorsNewSample
{
    protected override void Fill(UIPickCharactorsNew window) =>
        TimerManager.Instance.addDelayTimerf(0.5f, static _ => EventCenter.instance.Raise(new EffectEventLoadButterFly()), window);
}
