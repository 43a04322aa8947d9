namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The hero's gold, which cards can win and monsters steal. After a victory the run's own purse counts: the spoils go there.
/// </summary>
public sealed class BattleView_AddGold : BattleHudPart
{
    public Label text { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle) =>
        text.Tell($"{(Settlement.Pending is null ? battle.BattleDataPlayer.heroData : PlayerData.Instance.Hero).coin}");

    protected override void OnCreated()
    {
        Follow<StrikeCommandAddGold>();
        this.Listen(DataChangeType.OnCoinChangeed, (_, _) =>
        {
            if (Battle.IsSetUp)
            {
                Refresh(Battle);
            }
        });
    }
}
