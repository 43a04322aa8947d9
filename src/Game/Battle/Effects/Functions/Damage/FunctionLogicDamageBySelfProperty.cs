namespace Dusmere.Game;

/// <summary>A hit by a value of the acting role. Parameters: ratio; property word.</summary>
[BattleFunction("DamageBySelfProperty", "number;property")]
public sealed class FunctionLogicDamageBySelfProperty : FunctionVKRBattleBase<float, string>
{
    protected override void Execute(float ratio, string word) => QueueHit((int)(ratio * role.getPropertyValueByConfig(word)));
}
