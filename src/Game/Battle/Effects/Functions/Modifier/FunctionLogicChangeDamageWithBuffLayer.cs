namespace Dusmere.Game;

/// <summary>Changes every hit. Parameters: buff; damage for each layer.</summary>
[BattleFunction("ChangeDamageWithBuffLayer", "Buff;number")]
public sealed class FunctionLogicChangeDamageWithBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float ratio) =>
        DamageChange.Add(strikesFlowManager, (int)(role.getBuffLayer(buffId) * ratio));
}
