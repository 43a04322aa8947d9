/*
 * Each condition here only supplies a card count through GetSource, and the number from its row is
 * what that count is held against. Own and enemy are relative to the role of the intention, so in
 * a monster's intention "Self" counts the monster's cards. The simple conditions read a total
 * straight from a role; the later ones first pick a side and a zone from their values, whose
 * places count from 1, and let the role search its cards.
 */
namespace Dusmere.Game;

// How many cards lie somewhere.

[BattleCondition("SelfHandCard")]
public sealed class ConditionLogicSelfHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.HandNum;
}

[BattleCondition("SelfDeckCard")]
public sealed class ConditionLogicSelfDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.DeckNum;
}

/// <summary>The same as "SelfDeckCard".</summary>
[BattleCondition("SelfDeck")]
public sealed class ConditionLogicSelfDeck : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Reads the same total as ConditionLogicSelfDeckCard, so a change to one must be made to the
    /// other to keep both keys equal.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.intentionRole.DeckNum;
}

/// <summary>During a preview the card that is tried out counts as lying there already.</summary>
[BattleCondition("SelfGraveCard")]
public sealed class ConditionLogicSelfGraveCard : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// With 4 cards in the grave this gives 5 while a preview runs and 4 otherwise. The extra card
    /// depends on IsSimulating alone, not on which card is tried out.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.GraveNum + (conditionParams.intentionRole.dataCenter.IsSimulating ? 1 : 0);
}

[BattleCondition("EnemyHandCard")]
public sealed class ConditionLogicEnermyHandCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.HandNum;
}

[BattleCondition("EnemyDeckCard")]
public sealed class ConditionLogicEnermyDeckCard : ConditionVKRBattleBase<int>
{
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.DeckNum;
}

[BattleCondition("EnemyGraveCard")]
public sealed class ConditionLogicEnermyGraveCard : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Takes no extra card during a preview, unlike the count of the own grave.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) => conditionParams.OppositeRole.GraveNum;
}

[BattleCondition("SelfHandCardMinusEnemyHandCard")]
public sealed class ConditionLogicSelfHandCardMinusEnemyHandCard : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Goes below zero when the enemy holds more: 2 cards against 5 give -3.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.intentionRole.HandNum - conditionParams.OppositeRole.HandNum;
}

/// <summary>Values: number; side, 1 the enemy; zone (0 hand, 1 deck, 2 grave, other all); card type.</summary>
[BattleCondition("CardTypeNum")]
public sealed class ConditionLogicCardTypeNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 4;

    /// <summary>
    /// The type at place 4 is passed before the zone at place 3. Both are ints, so swapping them
    /// would still compile and count the wrong cards. Only side 1 means the enemy; a 2 reads the
    /// own role.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) == 1).FindCardNumByType(data.Values.Int(4), data.Values.Int(3));
}

/// <summary>Values: number; side, 1 the enemy; zone (0 hand, 1 deck, other grave); card ids joined by "-".</summary>
[BattleCondition("CardIdNum")]
public sealed class ConditionLogicCardIdNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 4;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams)
    {
        var role = conditionParams.RoleOfSide(data.Values.Int(2) == 1);
        var ids = data.Values.IntList(4);
        // There is no zone for all cards here: 2 and every other number beyond 0 and 1 end up at
        // the grave.
        return data.Values.Int(3) switch
        {
            0 => role.FindHandCardNumByIdList(ids),
            1 => role.FindDeckCardNumByIdList(ids),
            _ => role.FindGraveCardNumByIdList(ids),
        };
    }
}

/// <summary>Values: number; side, 0 the own; zone (0 hand, 1 deck, 2 grave, other all); element, 5 any.</summary>
[BattleCondition("ElementCardNum")]
public sealed class ConditionLogicElementCardNum : ConditionVKRBattleBase<int>
{
    protected override int ValueCount => 4;

    /// <summary>
    /// Side is tested against 0, so a 2 means the enemy here, while "CardTypeNum" and "CardIdNum"
    /// would read it as the own role.
    /// </summary>
    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) != 0).FindCardNumByElement(data.Values.Int(4), data.Values.Int(3));
}

/// <summary>Frozen cards. Values: number; side, 0 the own; zone (0 hand, 1 deck, 2 grave, other all).</summary>
[BattleCondition("CardFreezeNum")]
public sealed class ConditionLogicCardFreezeNum : ConditionVKRBattleBase<int>
{
    /// <summary>
    /// Three values suffice, since being frozen is the whole filter and no type, id or element
    /// follows the zone.
    /// </summary>
    protected override int ValueCount => 3;

    protected override int GetSource(IntentionDataConditionBase data, ConditionParams conditionParams) =>
        conditionParams.RoleOfSide(data.Values.Int(2) != 0).FindFreezeCardNum(data.Values.Int(3));
}
