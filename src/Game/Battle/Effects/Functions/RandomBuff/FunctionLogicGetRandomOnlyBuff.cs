namespace Dusmere.Game;

/// <summary>As "GetRandomBuffOrderNum", but only buffs that the target doesn't have yet.</summary>
[BattleFunction("GetRandomOnlyBuff")]
public sealed class FunctionLogicGetRandomOnlyBuff() : FunctionLogicRandomBuffBase(2)
{
    protected override void Execute(ParameterText value) =>
        GiveSeveral(Candidates(value).FindAll(candidate => AimRole.getRolesBuff(candidate.BuffId) is null), value.Int(1));
}
