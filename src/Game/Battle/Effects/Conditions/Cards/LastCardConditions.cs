/*
 * Tests the card last played, drawn or discarded, as the ConditionParams of the test hold it.
 * Words that measure a number return it from GetSource, and the base class compares it with the
 * condition's target. Words for a type or an element override IsFit and match texts instead, so
 * they need "##" or "!#".
 */
namespace Dusmere.Game;

using System.Globalization;

// The last card that was played, drawn or discarded.

/// <summary>The id of the last played card, -1 without one.</summary>
[BattleCondition("CardPlayedID")]
public sealed class ConditionLogicCardPlayID : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// The -1 still takes part in the comparison: without a card "CardPlayedID!=5" fits.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.lastCardPlayed?.config.id ?? -1;
}

/// <summary>
/// Compares the AffixType in the played card's config, or -1 when no card was played.
/// </summary>
[BattleCondition("CardAffixType")]
public sealed class ConditionLogicCardPlayedCardAffixType : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed?.config.AffixType ?? -1;
}

/// <summary>1 when the last played card leaves the battle, 0 when it doesn't, -1 without one.</summary>
[BattleCondition("CardPlayedExile")]
public sealed class ConditionLogicCardPlayedExile : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Without a card the -1 keeps both "==0" and "==1" from fitting, but "!=1" fits.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.lastCardPlayed is not { } card ? -1 : card.IsPlayedAnimExile() ? 1 : 0;
}

/// <summary>1 when a card was discarded just now.</summary>
[BattleCondition("IsDiscard")]
public sealed class ConditionLogicIsDiscard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.lastDiscardCard is null ? 0 : 1;
}

/// <summary>
/// The element's number must equal the condition's text as a whole, so "##1" doesn't match 12.
/// </summary>
[BattleCondition("CardPlayedElement")]
public sealed class ConditionLogicCardPlayedElement : ConditionLogicBase
{
    /// <summary>
    /// The card is checked before the text, so without one "!#" fails just as "##" does.
    /// </summary>
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Element.ToString(CultureInfo.InvariantCulture));
}

/// <summary>
/// An operator such as "==" builds another kind of condition, which the type test in IsFit turns
/// away.
/// </summary>
[BattleCondition("CardPlayedType")]
public sealed class ConditionLogicCardPlayedType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastCardPlayed is { } card
        && text.IsFit(card.Type.ToString(CultureInfo.InvariantCulture));
}

/// <summary>
/// Depends on the last drawn card alone; a card played since doesn't matter.
/// </summary>
[BattleCondition("DrawCardType")]
public sealed class ConditionLogicDrawCardType : ConditionLogicBase
{
    public override bool IsFit(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        data is IntentionConditionStr text && conditionParams.lastDrawCard is { } card
        && text.IsFit(card.Type.ToString(CultureInfo.InvariantCulture));
}
