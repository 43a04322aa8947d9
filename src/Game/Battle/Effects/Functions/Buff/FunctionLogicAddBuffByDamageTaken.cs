namespace Dusmere.Game;

/// <summary>By the damage that strikes the acting role. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageTaken")]
public sealed class FunctionLogicAddBuffByDamageTaken : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio)
    {
        var flow = strikesFlowManager;
        bool isPlayer = this.isPlayer;
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, () => DamageSum.Of(flow.GetTaregtDamageCommonds(isPlayer))));
    }
}
