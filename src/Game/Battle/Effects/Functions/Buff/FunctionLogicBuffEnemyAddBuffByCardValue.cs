/*
 * Hands its four parameters in text order to one queued StrikeCommandBuffEnemyAddBuffByCardValue;
 * neither the card's number nor the measured buff is read here.
 */
namespace Dusmere.Game;

/// <summary>As "BuffAddBuffByCardValue", measuring a buff of the opposite role.</summary>
[BattleFunction("BuffEnemyAddBuffByCardValue", "int;Buff;Buff;number")]
public sealed class FunctionLogicBuffEnemyAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBuffEnemyAddBuffByCardValue(
            isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Float(4)));
}
