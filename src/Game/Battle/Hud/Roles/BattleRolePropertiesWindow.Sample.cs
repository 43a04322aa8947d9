/*
 * Prepares the properties window's sample by replacing the hero's equipped runes with the first 24
 * configured ones and giving him a dodge rate of 0.75.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class BattleRolePropertiesWindowSample : WindowSample<BattleRolePropertiesWindow>
{
    public override SampleStage Stage => SampleStage.Battle;

    protected override void Prepare()
    {
        var runes = PlayerData.Instance.heroData!.EquipRunes;
        runes.Clear();
        runes.AddRange(ConfigureManager.Instance.GetRuneConfig()!.Keys.Take(24));
        BattleDataCenter.Instance.BattleDataPlayer.heroData.fleeRate = 0.75f;
    }
}
