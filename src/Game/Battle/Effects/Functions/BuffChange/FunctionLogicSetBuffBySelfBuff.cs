namespace Dusmere.Game;

/// <summary>Matches another buff. Parameters: the acting role's buff that is measured; the target's buff that becomes as large.</summary>
[BattleFunction("SetBuffBySelfBuff", "Buff;Buff")]
public sealed class FunctionLogicSetBuffBySelfBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int selfBuff, int aimBuff) =>
        Queue(new StrikeCommandSetBuffBySelfBuff(isPlayer, isTargetSelf, selfBuff, aimBuff));
}
