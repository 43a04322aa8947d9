namespace Dusmere.Game;

/// <summary>Heals the target by the hits that the player deals in this round. Parameter: share.</summary>
[BattleFunction("AddHpByDamageTaken", "number")]
public sealed class FunctionLogicAddHpByDamageTaken : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float share)
    {
        int total = 0;
        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            total += hit.isPlayer ? hit.getDamageValue() : 0;
        }

        Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, (int)(total * share)));
    }
}
