/*
 * Prepares the battle record window for display by adding one round, in which each side has played
 * the cards of its present hand, so both rows are filled.
 */
namespace Dusmere.Game;

internal sealed class BattleInfoWindowSample : WindowSample<BattleInfoWindow>
{
    public override SampleStage Stage => SampleStage.Battle;

    protected override void Prepare()
    {
        var battle = BattleDataCenter.Instance;
        var round = battle.BattleInfo.AddARound();
        battle.BattleDataPlayer.cardHands.ForEach(card => round.playerAttackData.Add(new(card.config.id, isPlayer: true)));
        battle.BattleDataMonster.cardHands.ForEach(card => round.enermyAttackData.Add(new(card.config.id, isPlayer: false)));
    }
}
