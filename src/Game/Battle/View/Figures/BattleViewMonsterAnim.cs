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
        roleAnimator.Figure.Enabled = true;
        roleAnimator.Play(RoleAnimator.EAnimCommon.SpawnBattle, 1);
        if (BattleDataCenter.Instance.monCfg?.monstervoice is { } voice && voice.IsHasContent())
        {
            AudioManager.Shot(voice);
        }
    }
}
