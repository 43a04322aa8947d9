/*
 * Hangs a randomly drawn effect below its object at the start and replaces it at each call of
 * ChangeFx. When the hero's action point is reported, the state of the RoleAnimator above selects
 * one of three lists, and its entries whose buff has layers are played on the hero.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The ball that floats behind the elementalist, and what her buffs add to her blows and spells.</summary>
public sealed class ElementorBallControl : Component
{
    private const int LeftHand = 5;
    private const int RightHand = 6;

    private SceneObject? CurrentFx;

    /// <summary>Names of effects; each is drawn at most once.</summary>
    public List<string> RandomPool { get; set; } = [];

    public List<AssistEffect> AssistEffectsHit { get; set; } = [];

    public List<AssistEffect> AssistEffectsShoot { get; set; } = [];

    public List<AssistEffect> AssistEffectsBuff { get; set; } = [];

    public void ChangeFx()
    {
        // The old ball goes before the pool is checked, so a call after the last name is used up
        // leaves none.
        CurrentFx.OrNone()?.Destroy();
        if (RandomPool.Count > 0)
        {
            string name = ShowRandom.Current.Pick(RandomPool);
            RandomPool.Remove(name);
            CurrentFx = FXPool.Find(name)?.Copy(Object);
        }
    }

    protected override void OnStarted()
    {
        this.Listen<StrikeCommandHideElementBall>(() => CurrentFx.OrNone()?.SetActive(false));
        this.Listen<BattleActionPointEvent>(OnActionPoint);
        ChangeFx();
    }

    private void OnActionPoint(BattleActionPointEvent e)
    {
        if (e.IsPlayer && Object.GetAbove<RoleAnimator>() is { } hero && BattleDataCenter.Instance.PlayerOrNull is { } role)
        {
            // Any state that is neither a close blow nor the shooting spell gets the buff list,
            // even when BattleViewRoleAnim reported the blow because no attack could play.
            var effects = RoleAnimator.IsCloseBlow(hero.State) ? AssistEffectsHit
                : hero.State == "SpellcastingShoot" ? AssistEffectsShoot
                : AssistEffectsBuff;
            PlayAssistEffect(effects, hero, role);
        }
    }

    private static void PlayAssistEffect(List<AssistEffect> list, RoleAnimator hero, BattleData_Role role)
    {
        foreach (var assist in list)
        {
            if (role.getBuffLayer(assist.BuffId) > 0)
            {
                // Null leaves the effect at the point that it names itself.
                string? point = assist.PosType switch { LeftHand => "handL", RightHand => "handR", _ => null };
                hero.PlayFxOnSelfBody(assist.EffectName, point: point);
            }
        }
    }
}
