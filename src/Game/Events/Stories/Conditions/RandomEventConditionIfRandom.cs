namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>IFRANDOM:share holds by chance, in whole per cent; every test takes one draw of the run's seed.</summary>
[RandomEventConditionAttr("IFRANDOM", "share")]
public sealed class RandomEventConditionIfRandom : RandomEventCondition
{
    public float Chance { get; private set; }

    public override void Init(List<string> cmdParams) => Chance = cmdParams.Float(1);

    public override bool PassCheck(RandomEventMessage? msg)
    {
        int chance = (int)(Chance * 100);
        return new List<bool> { false, true }.RandMgrPop([100 - chance, chance], popout: true, isUseSeed: true);
    }
}
