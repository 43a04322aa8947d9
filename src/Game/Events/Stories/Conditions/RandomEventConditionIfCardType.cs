/*
 * Compares the type that Init parsed with that of the offered card; without such a card null
 * equals no type, so the condition fails.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>IFCARDTYPE:type looks at the card that was offered.</summary>
[RandomEventConditionAttr("IFCARDTYPE", "cardTypeName")]
public sealed class RandomEventConditionIfCardType : RandomEventCondition
{
    private CardType _cardType;

    public override void Init(List<string> cmdParams) => _cardType = cmdParams.CardType(1);

    public override bool PassCheck(RandomEventMessage? msg) => OfferedCard(msg)?.cardType == (int)_cardType;
}
