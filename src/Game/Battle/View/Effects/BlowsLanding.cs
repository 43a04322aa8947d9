/*
 * Turns battle commands into what is seen on the stage, with one handler for each command type in
 * the order of the base's type arguments. A loss of life colours the figure, throws scraps and
 * shakes the camera; a stun or an escape only plays on the figure concerned.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// What every loss of life does, whatever caused it: the figure flushes and sheds scraps of itself, and a great one shakes the stage.
/// </summary>
public sealed class BlowsLanding
    : BattleView_BaseStrikeBehaviour<StrikeCommandHealthPointsChange, StrikeCommandRoleStunned, StrikeCommandEscape>
{
    private const float SecondsOfFlush = 0.25f;

    public BattleView_FightScene Scene { get; set; } = null!;

    public ParticleSystem HeroScraps { get; set; } = null!;

    public ParticleSystem MonsterScraps { get; set; } = null!;

    public Color Flush { get; set; }

    protected override void StrikeEventHandler(StrikeCommandHealthPointsChange evt)
    {
        // Healing and a change of zero stop here, and so does a side without a figure.
        if (evt.DHp >= 0 || Scene.AnimatorOf(evt.IsTargetPlayer)?.Figure is not { } figure)
        {
            return;
        }

        var scraps = evt.IsTargetPlayer ? HeroScraps : MonsterScraps;
        // The scraps are cut at the first loss and kept in the particle system for later ones.
        if (scraps.Sprites.Length == 0)
        {
            scraps.Sprites = figure.CutScraps();
        }

        scraps.Object.Position = figure.PlaceOf("body");
        // DHp is negative here, so a loss of 4 sheds 10 scraps; from a loss of 30 on it stays at
        // 36.
        scraps.Emit(int.Min(6 - evt.DHp, 36));
        // Alpha is read anew at each step, so the flush doesn't undo a fade that runs meanwhile.
        Tweens.Run(SecondsOfFlush, share => figure.Color = Color.Lerp(Flush, Color.White, share).WithAlpha(figure.Alpha))
            .SetEase(Ease.InQuad).SetTarget(figure);
        ScreenShakes.Shake(Scene.BattleCamera.Object, evt.CaptureDataCenter.BattleDataPlayer.heroData.level, $"{evt.DHp}");
    }

    protected override void StrikeEventHandler2(StrikeCommandRoleStunned evt)
    {
        if (evt.IsFelt)
        {
            Scene.EnemyAnimator?.PlayFxOnSelfBody("EffectsStun");
            Util_UIAnimation.Instance?.DoFloatingsText("FloatStunned", isPlayer: false, Mood.Bad);
        }
    }

    protected override void StrikeEventHandler3(StrikeCommandEscape evt) => Scene.AnimatorOf(evt.isPlayer)?.Vanish();
}
