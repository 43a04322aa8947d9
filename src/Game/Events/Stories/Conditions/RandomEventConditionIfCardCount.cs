namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>IFCARDCOUNT:n holds for a deck of exactly that size.</summary>
[RandomEventConditionAttr("IFCARDCOUNT", "int")]
public sealed class RandomEventConditionIfCardCount : RandomEventCondition
{
    private int _count;

    public override void Init(List<string> cmdParams) => _count = cmdParams.Int(1);

    public override bool PassCheck(RandomEventMessage? msg) => Delegates.GetCardCount() == _count;
}
