namespace Dusmere.Game;

/// <summary>Always gives to the acting role. Parameters: buff; layers for each point of its maximum HP.</summary>
[BattleFunction("AddBuffByMaxHp", "Buff;number")]
public sealed class FunctionLogicAddBuffByMaxHp : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf: true, buffId, (int)(ratio * role.heroData.maxhp), role, intention));
}
