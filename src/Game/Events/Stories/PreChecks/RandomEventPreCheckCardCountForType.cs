/*
 * Counts the deck's cards of one type, which Init takes from the command beside the amount.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>NEED:CARD:type:n asks for cards of a type.</summary>
[RandomEventPreCheckAttr("CARD", "cardTypeName:int")]
public sealed class RandomEventPreCheckCardCountForType : RandomEventPreCheck
{
    private CardType _type;

    protected override int Held => Delegates.GetCardCountByType(_type);

    public override void Init(List<string> cmdParams)
    {
        base.Init(cmdParams);
        // In NEED:CARD:type:3 word 2 is the type; the base has read the 3.
        _type = cmdParams.CardType(2);
    }
}
