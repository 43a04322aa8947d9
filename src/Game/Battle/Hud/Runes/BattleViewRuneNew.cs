/*
 * Fills three lists with icons: runes of display group 1, talent buffs, and runes of groups 0 and
 * 2. It adds without clearing, so ShowRunes is meant to run once for each view.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>All that the hero brings into the fight besides cards: worn runes, talents, and the other runes.</summary>
public sealed class BattleViewRuneNew : Component, IInterfaceElement
{
    public SceneObject EquipRuneContent { get; set; } = null!;

    public SceneObject BattleTalentContent { get; set; } = null!;

    public SceneObject NormalRuneContent { get; set; } = null!;

    public void ShowRunes(BattleData_Role hero)
    {
        FightingRunes.Listed(1).ForEach(rune => BattleRuneItem.CreateRuneObj(rune, EquipRuneContent));
        FightingRunes.Listed(0, 2).ForEach(rune => BattleRuneItem.CreateRuneObj(rune, NormalRuneContent));
        // Talents are kept among the hero's buffs, so they are sorted out by buff id and drawn as
        // buff icons.
        foreach (var buff in hero.buffs.Where(static buff => BattleTalentBuff.IsTalentBuff(buff.buffID)))
        {
            BattleView_BuffManager.CreateBuffIcon(buff.config, layer: 0, BattleTalentContent);
        }

        foreach (var list in (SceneObject[])[EquipRuneContent, BattleTalentContent, NormalRuneContent])
        {
            // The "None" sign is itself a child of the list, so a count of 1 means that nothing
            // was added beside it.
            list.Find("None")?.SetActive(list.ChildCount == 1);
        }
    }
}
