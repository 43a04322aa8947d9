/*
 * Keeps a comparison and an amount, and counts the gold anew at each check, so the answer follows
 * the purse.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>IFGOLD:comparison:n looks into the purse.</summary>
[RandomEventConditionAttr("IFGOLD", "storyComparison:int")]
public sealed class RandomEventConditionIfGold : RandomEventCondition
{
    private RandomEventConditionOperator _op;
    private int _goldCount;

    /// <summary>
    /// IFGOLD:MOREREQUAL:50 passes at 50 gold and fails at 49.
    /// </summary>
    public override void Init(List<string> cmdParams) => (_op, _goldCount) = (new(cmdParams.Word(1)), cmdParams.Int(2));

    public override bool PassCheck(RandomEventMessage? msg) => _op.Check(Delegates.GetGoldCount(), _goldCount);
}
