namespace Dusmere.Game;

using System.Globalization;

/// <summary>The type of the last drawn card; nothing fits without one.</summary>
[ConditionAttr("DrawCardType", "match;CardType")]
public sealed class ConditionLogicDrawCardType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastDrawCard is { } card
        && text.IsFit(card.Type.ToString(CultureInfo.InvariantCulture));
}
