/*
 * Queues the parameter as a difference to the present mana, since isSetValue is false.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's mana.</summary>
[BattleFunction("AddMana", "int")]
public sealed class FunctionLogicAddRoleMp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) =>
        Queue(new StrikeCommandManaPointsChange(isPlayer, isTargetSelf, change, isSetValue: false));
}
