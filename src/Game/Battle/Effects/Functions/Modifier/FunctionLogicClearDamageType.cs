namespace Dusmere.Game;

/// <summary>Takes types off the intentions of all queued hits; without "NO_CRIT" they may be critical. Parameters: types.</summary>
[BattleFunction("ClearDamageType", "word;...")]
public sealed class FunctionLogicClearDamageType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "ClearDamageType para error: {0}" };

    protected override void ExecuteTargetOtherCommonds(ParameterText value)
    {
        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            hit.IntentionBelongTo!.ClearIntentionType(value.Pieces[1..]);
        }
    }
}
