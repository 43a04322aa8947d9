namespace Dusmere.Game;

/// <summary>By all damage, as it stands when the buff is given. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageDealt")]
public sealed class FunctionLogicAddBuffByDamageDealt : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio)
    {
        var flow = strikesFlowManager;
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, () => DamageSum.Of(flow.GetAllDamageCommonds())));
    }
}
