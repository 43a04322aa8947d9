namespace Dusmere.Game;

using Dusmere.Engine;

// What a figure does outside of a fight's blows. A movement can call each at one of its moments.
public sealed partial class RoleAnimator
{
    private const float SecondsOfErrand = 1;

    public void ChangeAnimator(PlayerMoveState state) => anim.SetBool("Run", state == PlayerMoveState.Run);

    public void PlaySmashWallAnim() => PlayAndRest(EAnimCommon.Attacking1);

    public void PlayTeleportStartAnim() => PlayFxOnSelfBody("FXteleportStart");

    public void PlayTeleportEndAnim()
    {
        PlayAndRest(EAnimCommon.SpellcastingBuff);
        PlayFxOnSelfBody("FXteleportEnd");
    }

    private void PlayAndRest(EAnimCommon state)
    {
        Play(state, 1);
        Tweens.Delay(SecondsOfErrand, BackToIdle).SetTarget(this);
    }

    public void BackToIdle() => Play(EAnimCommon.Idle, 1);
}
