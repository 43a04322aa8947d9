namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's gold, which cards can win and monsters steal.</summary>
public sealed class BattleView_AddGold : BattleHudPart
{
    public Label text { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle) => text.Tell($"{battle.BattleDataPlayer.heroData.coin}");

    protected override void OnCreated() => Follow<StrikeCommandAddGold>();
}
