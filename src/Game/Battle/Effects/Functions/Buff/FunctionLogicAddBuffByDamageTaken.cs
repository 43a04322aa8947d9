namespace Dusmere.Game;

/// <summary>By the damage that strikes the acting role. Parameters: buff; ratio.</summary>
[BattleFunction("AddBuffByDamageTaken", "Buff;number")]
public sealed class FunctionLogicAddBuffByDamageTaken : FunctionVKRBattleBase<int, float>
{
    protected override Signature Signature => new(Form) { IsStrict = true };

    protected override void Execute(int buffId, float ratio) =>
        Queue(new StrikeCommandAddBuffBYDamageDealt(isPlayer, isTargetSelf, buffId, ratio, isTakenOnly: true));
}
