namespace Dusmere.Game;

/// <summary>Fills or drains the monster's stun meter.</summary>
[BattleFunction("AddDizziness", "int")]
public sealed class FunctionLogicAddDizziness : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) =>
        Queue(new StrikeCommandDizznessChange(isPlayer, isTargetSelf, change, isFromAttack: false));
}
