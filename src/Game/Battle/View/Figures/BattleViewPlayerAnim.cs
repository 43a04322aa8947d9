/*
 * Listens for the end of the battle and, when isWin is 1, hands the "Win" movement to the stage to
 * play after the replay.
 */
namespace Dusmere.Game;

/// <summary>The hero's figure, which also cheers at a victory.</summary>
public sealed class BattleViewPlayerAnim : BattleViewRoleAnim
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Listening.Add<BattleEventBattleEnd>(OnBattleEnd);
    }

    private void OnBattleEnd(BattleEventBattleEnd e)
    {
        if (e.Result.isWin == 1)
        {
            BattleDataCenter.Instance.Stage.WhenReplayed(() => roleAnimator.Play("Win", 1));
        }
    }
}
