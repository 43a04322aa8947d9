namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>From now on, every so many steps on the map cost one life.</summary>
[RandomEventEffectAttr("BLEEDWITHWALK", "int")]
public sealed class BleedWithWalk : RandomEventEffectInt
{
    // More strides than any run has.
    private const int Strides = 100000;

    protected override void Apply()
    {
        Debug.Log("#RandomEvent# BleedWithWalk value:" + Value);
        Hero.bleedInterval = Value;
        Hero.bleedSteps += Value * Strides;
        Run.SaveData();
    }
}
