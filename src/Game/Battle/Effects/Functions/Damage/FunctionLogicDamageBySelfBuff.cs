namespace Dusmere.Game;

/// <summary>A hit by the layers of the acting role's buff. Parameters: buff; damage for each layer.</summary>
[BattleFunction("DamageBySelfBuff", "Buff;number")]
public sealed class FunctionLogicDamageBySelfBuff : FunctionVKRBattleBase<int, float>
{
    protected override Signature Signature => new(Form) { IsStrict = true };

    protected override void Execute(int buffId, float ratio) => QueueHit((int)(ratio * role.getBuffLayer(buffId)));
}
