namespace Dusmere.Game;

/// <summary>As "GetRandomBuffOrderNum", but only buffs that the target doesn't have yet.</summary>
[BattleFunction("GetRandomOnlyBuff", "int;Buff-...;int-...;int-...")]
public sealed class FunctionLogicGetRandomOnlyBuff() : FunctionLogicRandomBuffBase(isCounted: true)
{
    protected override bool IsCandidate(int buffId) => AimRole.getRolesBuff(buffId) is null;
}
