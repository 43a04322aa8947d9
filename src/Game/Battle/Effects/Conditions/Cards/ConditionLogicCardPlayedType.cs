namespace Dusmere.Game;

using System.Globalization;

[BattleCondition("CardPlayedType")]
public sealed class ConditionLogicCardPlayedType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Type.ToString(CultureInfo.InvariantCulture));
}
