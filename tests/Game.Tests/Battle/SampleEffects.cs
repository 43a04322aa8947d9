/*
 * Holds sample effect strings and builds the battle they can be tried in. The two belong together:
 * the strings name buffs 1 to 3 and cards 2 and 3, and NewGame defines those ids, deals the cards
 * and hands out the buffs. It first fills the tables, then starts the battle, and only then wounds
 * both sides and moves their cards, since the roles and their hands are reached through the
 * started battle. A change to an id on one side has to be followed on the other.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;

/// <summary>One use of every effect function, and a battle in which each finds something to do.</summary>
internal static class SampleEffects
{
    /// <summary>
    /// An entry is the function's name, then its arguments after semicolons, then the target after
    /// an at sign where one is given: "Damage;5@Enemy" is Damage with 5, aimed at the enemy, while
    /// "ExtraTurn" has neither arguments nor target. A hyphen joins several numbers within one
    /// argument, as in "FlashCardById;2-3". Samples that work on a buff the actor holds mostly name
    /// 2, as "SetBuffBySelfBuff;2;1" does, and those that look at the enemy's name 3, as
    /// "SetBuffByEnemyBuff;3;1" does, which fits what NewGame gives the player and the monster.
    /// </summary>
    public static readonly string[] All =
    [
        // The battle's course.
        "Escape", "Suicide@Enemy", "Rebirth;0.5", "ExtraTurn", "FinishIntention", "FunctionNULL", "AdmitUseSkill", "CantUseSkill",
        "ForbidCardAndSkill", "PermitCardAndSkill", "Bubble;text;sound;2", "HideElementsBall", "EqualHandCardNum;1",

        // Damage.
        "Damage;5@Enemy", "PhysicalDamage;5@Enemy", "MagicDamage;5@Enemy", "PiercingDamage;5@Enemy", "TrueDamage;5@Enemy",
        "NoCritDamage;5@Enemy", "PhysicalDamageStep;2-3-4@Enemy", "DamageBySelfProperty;2;mp@Enemy",
        "DamageByData;Self_HandNum@Enemy", "DamageExpression;Self_HandNum*2+1@Enemy", "PhysicalDamageBySelfGetMana;1@Enemy",
        "ChangeDamage;2", "ChangeDamageByPercent;0.5", "ChangeDamageByChance;2;1", "ChangeDamagePercentByChance;1;1",
        "ChangeDamageByProperty;2;mp", "ClearDamageType;NO_CRIT", "AddHpByDamageTaken;1", "AddCriticalRate;0.1",
        "SetCriticalRate;0.5", "DoubleCriticalRate;2", "AddCriticalDamage;0.5", "AddCriticalDamageByLostHpPercent;10;5",
        "AddIndependentCritRate;0.1", "AdddIndependentCritDamage;0.5", "AddFlee;0.1", "SetFlee;0.2",

        // HP and other values.
        "AddHp;5", "SetHpValue;12", "AddHpByCurrentHp;50", "AddHpByPercent;0.2", "AddMaxHp;5", "AddMaxHpByPercent;0.1",
        "LockHp;1", "LockAddHp;3", "LockSubHp;3@Enemy", "AddAction;1", "AddMaxAction;1", "AddMana;2", "AddBaseMana;1",
        "AddManaTemporary;0.5", "LoseAllTemporaryMana", "ReturnMana;0.5", "AddDizziness;150@Enemy",
        "AddDizzinessByPercent;-0.5@Enemy", "ChangeStunCount;1@Enemy", "SetStunCountPect;0", "AddGold;5", "AddPsionic;2",
        "AddExp;3", "AddPropertyByMultiple;0.5;hp", "AddPropertyByLostHp;1;2", "ChangeDizznessByPercent;0.5",

        // Cards' states.
        "CantCardType;1-2", "DelCantCardType;1-2", "ChangeCardValue;1;2", "DamageByCardValue;1;2@Enemy",
        "ChangeMaxCardValue;2", "ChangeReserveByIds;2-3;1", "ChangeReserveByTypes;1;1", "DiscardCardByFreeze;1",
        "ForbidCardBySelect;1;2", "FreezeCardBySelect;1;2", "RandomFreezeCard;1;2", "RandomCantHandCardExceptType;1;7;2",
        "RandomFreezeCardExceptType;1;7;2", "RandomReplaceCardByFreeze;1;3", "SetCardPlayedType;1", "SetNextCardTwice;1;0",

        // Buffs.
        "AddBuff;1;3", "AddBuffByActionNum;0;1;2", "AddBuffByDeckCards;0;1;2", "AddBuffByHandFreeze;0;1;2",
        "AddBuffByHandCardType;0;1;1;2", "AddBuffBySelfAllCardType;0;2;1", "AddBuffBySelfProperty;1;2;mp", "AddBuffByHandCard;1;2",
        "AddBuffByGraveCard;1;2", "AddBuffByEnemyHandCard;1;2", "AddBuffByLostHp;1;0.5", "AddBuffByEnemyLostHp;1;0.5",
        "AddBuffByLevel;1;2", "AddbuffByPercent;2;1", "AddBuffByMaxHp;1;0.1", "AddBuffByHp;1;10", "AddBuffByLostHpPercent;1;10",
        "AddBuffByDamageDealt;1;1", "AddBuffByDamageDealtOld;1;1", "AddBuffByDamageTaken;1;1", "AddBuffByBuffCompare;1;1;0-2;1-3",
        "AddBuffByBuffPoolType;0;1;2;2-3", "AddBuffByCardPool;0;0;1;2;2-3", "AddBuffByCardType;1;0;1;2", "AddBuffByEnemyCardType;1;0;0;2",
        "AddBuffByCardValue;1;1;2", "AddOppoBuffByCardValue;1;1;2", "AddBuffPool;2-3;2", "AddBuffByOffsetOtherBuff;1;3;2",
        "AddBuffByDiscardCard;0;1", "DiscardCardForBuffs;2;0-1;1-2", "HitByExpression;Self_GraveNum+2@Enemy", "AddBuffByRemoveCard;0;1",
        "BuffAddBuffByLayer;1;2;1", "AddBuffByEnemyBuffLayer;1;3;1", "BuffAddBuffByCardValue;1;1;2;1",
        "BuffEnemyAddBuffByCardValue;1;1;3;1", "BuffAddBuffByLayerLimit;1;2;1;2;3", "BuffAddBuffByPoolLayer;1;1;2-3",
        "GetRandomBuff;1-2;3-1;5-5", "GetRealRandomBuff;1-2;3-1;5-5", "CutRandomBuff;2-2;1-1;5-5", "GetRandomBuffOrderNum;2;1-2;3-1;5-5",
        "GetRandomOnlyBuff;2;1-2;3-1;5-5", "PseudoAddRandBuffByBuff;1;2;2;0.4", "ExchangeBuff;1;2", "ConvertBuffByOther;1;2;3",
        "SetBuffByExpression;1;Self_HandNum*2", "SetBuffByEnemyBuff;3;1", "SetBuffBySelfBuff;2;1", "SetBuffTopBySelfBuff;1;2",
        "SetBuffByLostHp;0;1;0.5", "ReduceBuffByBuffLayer;2;-1", "ChangeBuffToStunCount;3@Enemy", "ChangeAddBuff;1;2",
        "ChangeSubBuff;2;-1", "ChangeAddBuffByPercent;1;1", "ChangeSubBuffByPercent;2;1", "ChangeDamageWithBuffLayer;2;1",
        "ChangeDamagePercentWithBuffLayer;2;1", "ChangeDamageByBuffLayer;2;1", "DamageBySelfBuff;2;2@Enemy",

        // Drawing and discarding.
        "DrawCard;1", "DarwInherentCard;1", "ShuffleCardsFromGrave;1", "DrawCardToOrderNum;7", "DrawAllHandCardToOrderNum;9",
        "DrawCardByBuffLayer;0;2;1", "DrawElementCardAndAddBuff;1-2;1-2;1-1", "DrawRandomDeckToHandByElement;1;1",
        "DrawRandomGraveToHandByElement;1;1", "DiscardCard;1", "DiscardFromDeck;1", "DiscardCardByType;1;1", "DiscardAll",
        "RandomDiscard;1", "RandomDiscardFromDeck;1", "RandomDiscardByType;1;1", "RandomDiscardByID;2;1", "DiscardCardOrderIds;2-3",
        "DiscardCardByBuff;2;1", "DiscardCardByEnmeyBuff;3;1", "DiscardCardReplaceBuff;2;1", "DiscardCardReplaceEnemyBuff;3;1",
        "AddCardDraw;1", "SetCardDraw;2", "SetNextDrawCardExtra;1", "SetShufflePect;0.5", "CantDrawCard", "RecoverDrawCard",

        // Costs.
        "AddCardManaCost;1", "CostAllMana", "AddAllCardCost;1", "SetAllCardCost;0", "RecoverAllCardCost", "AddCardActionCost;2;1",
        "RecoverCardCostById;2", "AddCardTypeActionCost;1;1", "SetCardCostByCardType;1;0", "RecoverCardCostByType;1",
        "ChangeCostByCardPool;1;2-3", "ChangeHandCostByPool;1;2-3", "AddCostRandom;1;1;1", "SetCostRandom;1;0;1",
        "AddCostRandomByType;1;1;1;1", "AddCostBySelect;0;1;1;1", "ChangeCostBySelect;1;1;0;1", "ChangeCostBySelectIdList;0;1;0;1;2-3",
        "SearchDeckCardByElementSetCost;1;5;0;1", "CopyHandElementCardSetCost;1;5;0", "DrawRandomDeckToHandByTypeSetCost;1;1;0;1",

        // Searching, stealing, moving, removing.
        "SearchCardFromDeck;1", "SearchCardFromGrave;1", "SearchCardFromGraveToDeck;1", "SearchCardFromHandToDeck;1",
        "SearchCardFromDeckByCardType;1;1", "SearchDeckCardByElement;1;5", "SearchGraveCardByElement;1;5",
        "SearchCardToHandByIdList;1;1;2-3", "StealCardToHandByIdList;1;1;1@Enemy", "SelectGraveCardToDeck;0;1",
        "SelectHandCardToEnemy;1", "StealCardFromDeck;1@Enemy", "StealCardFromGrave;1@Enemy", "StealCardFromHand;1@Enemy",
        "StealCardFromHandByType;1;0@Enemy", "RandomStealCardFromHand;1@Enemy", "FlashCardById;2-3", "MoveCardFromDeckToHand;2",
        "MoveCardsFromDeckToHandByType;1;1", "MoveRandomCardsFromGraveToHandByType;1;1", "MoveRandCardToHandFromDeck;1;2-3",
        "MoveRandomCardsFromGraveToDeckBottom;1", "MoveRandomCardsFromGraveToHand;1", "RandomRemoveCard;1",
        "RandomRemoveByID;2;1", "RandomRemoveByType;1;1", "RemoveByIdList;2-3;1-1", "RandomReplaceCard;1;3",
        "ReplaceHandCardByType;1;1;3", "RemoveCard;1", "RemoveCardFromGrave;1", "RemoveHandCardByElement;1;5",

        // New cards.
        "AddCardBySelectWithinRange;1;2;2;3", "CopyCard;1", "CopyCardFromGraveToHand;1", "CopyCardByElement;1;5",
        "CopyDeckElementCard;1;5", "CopyCardPlaying;0;1;0", "CreateCardsToDeckById;2;1", "CreateCardsToDeckTopById;2;1",
        "CreateCardsToGraveById;2;1", "CreateCardsToHandById;2;1", "CreateCardsToDeckTopByType;1;1",
        "CreateCardsToHandByIdAndNum;2-3;1", "CreateRandCardToDeck;2;3", "CreateRandCardToHand;1;1;2-3", "RandomCopyCardFromTo;0;1;1",
    ];

    /// <summary>
    /// Both sides have buffs, wounds and cards everywhere; some cards are frozen; buffs answer what happens, unless it is calm.
    /// </summary>
    public static BattleFixture NewGame(bool isCalm = false)
    {
        var game = new BattleFixture();
        // All three buffs exist in either kind of game, because samples add, compare and exchange
        // them by id. In a calm game they stay without intentions, so what changes after an effect
        // comes from the effect and not from a buff's answer.
        game.Buff(1);
        game.Buff(2);
        game.Buff(3);
        if (!isCalm)
        {
            // Buff 2 answers a played card with HP and an added buff with mana. Since its answer
            // to an added buff is not itself a buff, it doesn't set itself off again.
            game.Buff(2, game.Intention("AddHp;1", "AfterRoleCardPlayed"), game.Intention("AddMana;1", "AfterBuffAdded"));
            // Buff 3 answers a drawn card by adding a layer of buff 1, so a sample that draws can
            // lead to a further change of buffs.
            game.Buff(3, game.Intention("AddBuff;1;1", "RoleDrawCard", "All"));
        }

        foreach (int id in new[] { 2, 3 })
        {
            // Both ids get the same row, so it makes no difference to a sample which of the two is
            // drawn or picked. Type and element are both 1 because many samples ask for that
            // number, such as "RandomDiscardByType;1;1" and "DrawRandomDeckToHandByElement;1;1";
            // with other values they would find no card.
            var card = game.Card(id, "Damage;3@Enemy");
            card.cardType = 1;
            card.ElementsType = 1;
            // A cost above zero leaves room for samples that lower or reset it, such as
            // "SetAllCardCost;0".
            card.actionCost = 1;
            // Two saved values, for the samples that read or change a card's value, such as
            // "ChangeCardValue;1;2".
            card.SavedValues = "2;3";
            // Added only when its fields are filled in, and before the start, which deals cards by
            // these ids.
            game.Tables.Add(card);
        }

        game.Hero.level = 3;
        game.Monster.cards = 4;
        // Twelve cards, 2 and 3 in turn, so that deck, hand and grave can each hold some of both
        // once the loop below has moved two cards.
        game.Start(2, 3, 2, 3, 2, 3, 2, 3, 2, 3, 2, 3);
        foreach (var role in new List<BattleData_Role> { game.Player, game.Enemy })
        {
            // Taken straight from the HP and not by a damage effect. Samples that heal or count
            // lost HP, such as "AddHp;5" and "AddBuffByLostHp;1;0.5", need a role that is below
            // its full value.
            role.heroData.hp -= 10;
            // Two cards go to the grave for the samples that search, copy or shuffle from there.
            // They come from the deck, so the hand keeps its cards.
            role.DeckTopToGrave();
            role.DeckTopToGrave();
            // The player gets four layers of buff 2 and the monster four of buff 3, so each side
            // holds a buff the other lacks. Four layers leave something over when a sample takes
            // one away, as "ReduceBuffByBuffLayer;2;-1" does.
            game.Center.BuffLogic.AddBuffLayer(role, role.isPlayer ? 2 : 3, 4, null, isFromRune: false);
            // This needs a hand with at least one card, or the index throws; a changed deck or
            // start must keep that. The other cards in hand stay unfrozen, so samples for frozen
            // and for free cards can both find one.
            role.cardHands[0].FrozenCount = 2;
        }

        return game;
    }
}
