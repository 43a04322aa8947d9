namespace Dusmere.Game;

using System.Globalization;

/// <summary>The element of the last played card; nothing fits without one.</summary>
[ConditionAttr("CardPlayedElement", "match;element")]
public sealed class ConditionLogicCardPlayedElement : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Element.ToString(CultureInfo.InvariantCulture));
}
