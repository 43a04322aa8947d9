/*
 * Queues one StrikeCommandAddBuffByCardType, whose arguments leave the text order: buff, card type
 * (3), ratio (4), then zone (2); isPlayersCards: false makes it count the monster's cards.
 */
namespace Dusmere.Game;

/// <summary>Counts the monster's cards. Parameters as "AddBuffByCardType".</summary>
[BattleFunction("AddBuffByEnemyCardType", "Buff;int;CardType;number")]
public sealed class FunctionLogicAddBuffByEnemyDeckCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicAddBuffByCardType para count error" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByCardType(
        isPlayer, isTargetSelf, value.Int(1), value.Int(3), value.Float(4), value.Int(2), isPlayersCards: false));
}
