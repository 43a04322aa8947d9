namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The monster's buffs. Those that it brings into the fight glitter, since they tell what is special about it.</summary>
public sealed class BattleUI_MonsterBuff : BattleUI_BaseRoleBuff
{
    private const float SecondsBeforeGlitter = 1;

    public override bool isPlayer => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleUiEventHideMonsterBuff>(Hide);
        this.Listen<BattleUiEventShowMonsterBuff>(Enter);
    }

    protected override void Enter()
    {
        base.Enter();
        foreach (var icon in BuffIconList)
        {
            Tweens.Delay(SecondsBeforeGlitter, () => icon.EffectsSpecialBuff.Play()).SetTarget(icon.Object);
        }
    }
}
