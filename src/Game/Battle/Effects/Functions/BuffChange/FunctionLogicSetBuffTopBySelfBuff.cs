namespace Dusmere.Game;

/// <summary>Caps a buff. Parameters: the acting role's buff that is the limit; the target's buff that is lowered to it.</summary>
[BattleFunction("SetBuffTopBySelfBuff", "Buff;Buff")]
public sealed class FunctionLogicSetBuffTopBySelfBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int topBuff, int aimBuff) =>
        Queue(new StrikeCommandSetBuffTopBySelfBuff(isPlayer, isTargetSelf, topBuff, aimBuff));
}
