/*
 * Spreads the hero's skills over two groups of slots, potions in SkillOnce and the rest in
 * SkillNoOnce, all sharing one ConfirmUI. Loading a battle's skills binds the slots and fills
 * SkillInfoList; later refreshes walk that list and don't look at the groups again.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>The bar of the hero's skills and potions. What they cost and do is the business of <see cref="BattleSkills"/>.</summary>
public class BattleSkillUINew : BattleHudPart
{
    public SceneObject SkillNoOnce { get; set; } = null!;

    public SceneObject SkillOnce { get; set; } = null!;

    public SkillConfirmUI ConfirmUI { get; set; } = null!;

    protected List<SkillItem_Use> SkillInfoList { get; } = [];

    public override void Refresh(BattleDataCenter battle)
    {
        // The rules can only be asked what a skill would do when they rest.
        if (battle == Battle)
        {
            // This must come before RefreshSlots: TryOut stores whether a skill would be of use,
            // and the slot's light reads that when it is redrawn. The other way round, the light
            // would show the result of the last try.
            SkillInfoList.ForEach(static slot => slot.TryOut());
        }

        RefreshSlots();
    }

    protected override void OnCreated()
    {
        this.Listen<BattleEventLoadBattleSkill>(OnLoadBattleSkill);
        this.Listen<BattleEventUIFresh>(RefreshSlots);
        // Closing also drops the deed that waits in the panel, so a skill asked about in one round
        // can't be fired from it after that round. ConfirmUI has to be set by now, since the
        // handler is bound to it here.
        this.Listen<BattleEventPlayerRoundEnd>(ConfirmUI.OnBtnClose);
        this.Listen<BattleEventBattleEnd>(ConfirmUI.OnBtnClose);
        Follow<StrikeCommandManaCost>();
        Follow<StrikeCommandManaPointsChange>();
        Follow<StrikeCommandActionChange>();
        Follow<StrikeCommandExcuteSkillCanUse>();
        Follow<StrikeCommandChangeCardAndSkillState>();
    }

    protected virtual void OnLoadBattleSkill(BattleEventLoadBattleSkill e)
    {
        // Both groups add their slots again below; without this, a second load would list them
        // twice.
        SkillInfoList.Clear();
        List<BattleData_Skill> potions = [.. Battle.Skills.Slots.Where(static skill => skill.IsPotion)];
        SkillOnce.SetActive(potions.Count > 0);
        RefreshSkillItems(SkillOnce, potions);
        RefreshSkillItems(SkillNoOnce, [.. Battle.Skills.Slots.Where(static skill => !skill.IsPotion)]);
    }

    private void RefreshSlots() => SkillInfoList.ForEach(static slot => slot.RefreshSkill());

    /// <summary>
    /// Makes the group large enough, then binds each place in it. Places are added but not removed:
    /// with 3 places and 5 skills two are copied, and if 2 skills come next, the last three are
    /// bound to null and show as empty.
    /// </summary>
    private void RefreshSkillItems(SceneObject group, List<BattleData_Skill> skills)
    {
        while (group.ChildCount < skills.Count)
        {
            // The first child is the pattern, so a group that is to hold skills needs at least one
            // place from the start.
            group.Child(0).Copy(group);
        }

        for (int i = 0; i < group.ChildCount; i++)
        {
            var slot = group.Child(i).Get<SkillItem_Use>()!;
            slot.Bind(i < skills.Count ? skills[i] : null, ConfirmUI);
            SkillInfoList.Add(slot);
        }
    }
}
