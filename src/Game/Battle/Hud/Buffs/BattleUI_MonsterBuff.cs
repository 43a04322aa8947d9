namespace Dusmere.Game;

/// <summary>The monster's buffs.</summary>
public sealed class BattleUI_MonsterBuff : BattleUI_BaseRoleBuff
{
    public override bool isPlayer => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleUiEventShowMonsterBuff>(Enter);
    }
}
