/*
 * Shows each virtue as "has/can have" and lights its icon while the hero has any of it. A
 * BattleUI_FreshPaladinBar event repeats the whole refresh with the battle it carries.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Courage, guard, wisdom and revenge: how much of each the paladin has and can have.</summary>
public sealed class BattleUI_PaladinBar : JobStrip
{
    /// <summary>
    /// The position in this table picks the entry in Icons and Numbers, so these lists must follow
    /// its order and be at least as long.
    /// </summary>
    private static readonly (int Buff, int Most, Color Colour)[] Virtues =
        [(309, 1309, Red), (308, 1308, Blue), (307, 1307, Green), (311, 1311, Purple)];

    public List<Image> Icons { get; set; } = [];

    public List<Label> Numbers { get; set; } = [];

    public override Job_Type Job => Job_Type.Paladin;

    public override void Refresh(BattleDataCenter battle)
    {
        var hero = battle.BattleDataPlayer;
        for (int i = 0; i < Virtues.Length; i++)
        {
            var (buff, most, colour) = Virtues[i];
            // With 2 layers of 309 and 3 of 1309 this reads "2/3".
            Numbers[i].Tell($"{hero.getBuffLayer(buff)}/{hero.getBuffLayer(most)}");
            Light(Icons[i], colour, hero.getBuffLayer(buff) > 0);
        }
    }

    protected override void OnCreated() => this.Listen<BattleUI_FreshPaladinBar>(ExcuteText);

    private void ExcuteText(BattleUI_FreshPaladinBar fresh) => Refresh(fresh.Battle);
}
