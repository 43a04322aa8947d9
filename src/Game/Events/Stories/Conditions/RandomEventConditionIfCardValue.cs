/*
 * Init reads the comparison and the number, and PassCheck holds the offered card's cost against
 * them. Without a card it fails, whatever the comparison.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>IFCARDVALUE:comparison:n looks at the price of the card that was offered.</summary>
[RandomEventConditionAttr("IFCARDVALUE", "storyComparison:int")]
public sealed class RandomEventConditionIfCardValue : RandomEventCondition
{
    private RandomEventConditionOperator _op;
    private int _value;

    /// <summary>
    /// IFCARDVALUE:MORETHAN:50 fails at 50 and passes at 51.
    /// </summary>
    public override void Init(List<string> cmdParams) => (_op, _value) = (new(cmdParams.Word(1)), cmdParams.Int(2));

    public override bool PassCheck(RandomEventMessage? msg) => OfferedCard(msg) is { } card && _op.Check(card.cost, _value);
}
