namespace Dusmere.Game;

/// <summary>Changes every hit. Parameters: buff; damage for each layer.</summary>
[BattleFunction("ChangeDamageWithBuffLayer")]
public sealed class FunctionLogicChangeDamageWithBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio) =>
        DamageChange.Add(strikesFlowManager, (int)(role.getBuffLayer(buffId) * ratio));
}
