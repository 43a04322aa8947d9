namespace Dusmere.Game;

/// <summary>Changes the mana that is paid in this round. Parameter: what each payment costs more.</summary>
[BattleFunction("AddCardManaCost", "int")]
public sealed class FunctionLogicAddCardManaCost : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int added)
    {
        foreach (var payment in strikesFlowManager.GetCommondsByType<StrikeCommandManaCost>())
        {
            payment.modifyValue = int.Min(0, payment.modifyValue - added);
        }
    }
}
