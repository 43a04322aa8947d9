namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>The monster's life, which also shows what the card in the player's hand would leave of it.</summary>
public sealed class BattleUIMonsterHp : BattleUIHp
{
    public override bool isPlayer => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.Listen<BattleEventTipCardSimulatorResult>(e => Preview(e.simulateResult is { IsInit: true, isPlayerCard: true } result ? result : null));
        this.Listen<BattleEventDragCardTip>(e =>
        {
            if (!e.mouseDown)
            {
                Preview(null);
            }
        });
    }

    protected override void OnLifeChanged(int change, HeroData after)
    {
        if (change < 0)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskCauseDamage, -change);
        }
    }
}
