namespace Dusmere.Game;

/// <summary>By the damage that is queued so far. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageDealtOld")]
public sealed class FunctionLogicAddBuffByDamageDealtOld : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio)
    {
        int layers = StrikeCommandAddBuffBYDamageDealt.LayersOf(DamageSum.Of(strikesFlowManager.GetAllDamageCommonds()), ratio);
        Queue(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, role, intention));
    }
}
