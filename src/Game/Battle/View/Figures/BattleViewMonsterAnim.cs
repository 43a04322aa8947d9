namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The monster's figure, which pops up from the page with its cry.</summary>
public sealed class BattleViewMonsterAnim : BattleViewRoleAnim
{
    protected override void OnCreated()
    {
        base.OnCreated();
        roleAnimator.Figure.Enabled = false;
        Tweens.Delay(PassCloudManager.Instance.IsPassing ? 0.9f : 0.2f, Appear).SetTarget(this);
    }

    private void Appear()
    {
        // In this order: from a pose that was seen, the figure would sink first.
        roleAnimator.Play(RoleAnimator.EAnimCommon.SpawnBattle, 1);
        roleAnimator.Figure.Enabled = true;
        if (BattleDataCenter.Instance.monCfg?.monstervoice is { } voice && voice.IsHasContent())
        {
            AudioManager.Shot(voice);
        }
    }
}
