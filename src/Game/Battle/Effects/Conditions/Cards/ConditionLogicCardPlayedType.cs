namespace Dusmere.Game;

using System.Globalization;

/// <summary>The type of the last played card; nothing fits without one.</summary>
[ConditionAttr("CardPlayedType", "match;CardType")]
public sealed class ConditionLogicCardPlayedType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Type.ToString(CultureInfo.InvariantCulture));
}
