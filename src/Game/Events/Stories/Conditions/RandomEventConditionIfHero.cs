/*
 * Holds when the hero's job number equals word 1; a word that is no whole number already throws in
 * Init.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>IFHERO:job holds when the tale is that hero's.</summary>
[RandomEventConditionAttr("IFHERO", "Job")]
public sealed class RandomEventConditionIfHero : RandomEventCondition
{
    private int _job;

    public override void Init(List<string> cmdParams) => _job = cmdParams.Int(1);

    public override bool PassCheck(RandomEventMessage? msg) => PlayerData.Instance.Hero.job == _job;
}
