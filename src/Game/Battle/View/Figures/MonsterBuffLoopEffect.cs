namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The buffs on the monster's figure, and its end: once it lies flat it burns away, and its cards with it.</summary>
public sealed class MonsterBuffLoopEffect : BuffLoopEffectManager
{
    private const float SecondsOfBurning = 1;

    protected override void Awake_Battle()
    {
        base.Awake_Battle();
        Listening.Add<BattleEventPlayMonsterDeathAnim>(OnPlayMonsterDeathAnim);
    }

    private void OnPlayMonsterDeathAnim(BattleEventPlayMonsterDeathAnim evt)
    {
        var stage = BattleDataCenter.Instance.Stage;
        stage.WhenReplayed(() =>
        {
            // The cards that the last blow drew come first. In a fast fight nobody waits for them: the rewards follow at once.
            if (BattleAnimData.IsFastChosen)
            {
                BurnAway();
            }
            else
            {
                stage.EnqueueAnim(BurnAway);
            }
        });
    }

    private float BurnAway()
    {
        EventCenter.instance.RaiseGuarded(new BattleEventMeltMonsterHand());
        var figure = RoleAnimator.Figure;
        figure.OwnMaterial.SetNumber(Material.DissolveIntensity, 1).NumberTo(Material.DissolveIntensity, 0, SecondsOfBurning);
        RoleAnimator.RemoveAllLoopEffect();
        RoleAnimator.DisableAllEffectsInPerfab();
        RoleAnimator.PlayFxOnSelfBody("EffectsMonsterDie");
        return 0.2f;
    }
}
