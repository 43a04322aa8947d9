namespace Dusmere.Game;

/// <summary>
/// Changes the alchemist's oldest buffs by a layer each. Parameters: the buff whose layers count; ratio, whose sign is the
/// change.
/// </summary>
[BattleFunction("ReduceBuffByBuffLayer", "Buff;number")]
public sealed class FunctionLogicReduceBuffByBuffLayer : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandReduceBuffByBuffLayer(isPlayer, isTargetSelf, buffId, ratio));
}
