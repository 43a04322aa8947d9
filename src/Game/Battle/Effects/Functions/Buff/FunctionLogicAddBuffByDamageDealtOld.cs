namespace Dusmere.Game;

/// <summary>By the damage that is queued so far. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageDealtOld", "Buff;number")]
public sealed class FunctionLogicAddBuffByDamageDealtOld : FunctionVKRBattleBase<int, float>
{
    protected override Signature Signature => new(Form) { IsStrict = true };

    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio) =>
        QueueBuff(buffId, StrikeCommandAddBuffBYDamageDealt.LayersOf(strikesFlowManager.GetAllDamageCommonds(), ratio));
}
