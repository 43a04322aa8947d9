/*
 * Works out the change from the current maximum, then queues it as a whole number.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's maximum HP by a share of it.</summary>
[BattleFunction("AddMaxHpByPercent", "number")]
public sealed class FunctionLogicAddMaxHpByPercent : FunctionVKRBattleBase<float>
{
    protected override Signature Signature => new(Form) { IsStrict = true, CountError = "Func AddMaxHpByPercent is wrong : {0}" };

    protected override void Execute(float share)
    {
        int max = AimRole.heroData.maxhp;
        // The lower bound keeps the maximum at 1: with 80 and share -1, -80 becomes -79.
        Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, int.Max((int)(share * max), 1 - max)));
    }
}
