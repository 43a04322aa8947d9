namespace Dusmere.Game;

using System.Globalization;

[BattleCondition("CardPlayedElement")]
public sealed class ConditionLogicCardPlayedElement : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Element.ToString(CultureInfo.InvariantCulture));
}
