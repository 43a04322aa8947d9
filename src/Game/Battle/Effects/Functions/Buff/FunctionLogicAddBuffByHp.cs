namespace Dusmere.Game;

/// <summary>Parameters: buff; percent of the acting role's HP.</summary>
[BattleFunction("AddBuffByHp")]
public sealed class FunctionLogicAddBuffByHp : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int percent) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, percent * role.heroData.hp / 100, role, intention));
}
