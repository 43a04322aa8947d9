namespace Dusmere.Game;

/// <summary>A buff by all hits of this round, read when it is given. Parameters: buff; ratio, 0 for one layer at any damage.</summary>
[BattleFunction("AddBuffByDamageDealt", "Buff;number")]
public sealed class FunctionLogicAddBuffByDamageDealt : FunctionVKRBattleBase<int, float>
{
    protected override Signature Signature => new(Form) { IsStrict = true };

    protected override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, isTakenOnly: false));
}
