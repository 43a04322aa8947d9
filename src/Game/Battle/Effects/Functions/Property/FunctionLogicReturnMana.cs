namespace Dusmere.Game;

/// <summary>Gives a share of the mana back that is paid in this round. Parameter: the share.</summary>
[BattleFunction("ReturnMana", "number")]
public sealed class FunctionLogicReturnMana : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float share)
    {
        int returned = (int)(-strikesFlowManager.GetMpCostCommandsValue(isTargetSelf) * share);
        Queue(new StrikeCommandManaPointsChange(isPlayer, isTargetSelf, returned, isSetValue: false));
    }
}
