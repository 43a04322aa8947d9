namespace Dusmere.Game;

/// <summary>The monster's older life bar, which also shows what the held card would leave of it.</summary>
public sealed class BattleUI_MonsterHealthPoints : BattleUI_BaseHealthPoints
{
    public override bool isPlayer => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleEventDragCardTip>(OnDragCardHealthHandler);
    }

    private void OnDragCardHealthHandler(BattleEventDragCardTip tip) => RefreshTip(tip.mouseDown ? (tip.hp, tip.shieldNum) : null);
}
