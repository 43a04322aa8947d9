namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The older bar of skills and potions. It has no empty places: one is made for each, from right to left.</summary>
public sealed class UIBattleSkill : BattleSkillUINew
{
    public SceneObject SkillPrefab { get; set; } = null!;

    public float xDistance { get; set; } = 80;

    protected override void OnLoadBattleSkill(BattleEventLoadBattleSkill e)
    {
        e.IsOlderBar = true;
        SkillInfoList.ForEach(static slot => slot.Object.DestroyNow());
        SkillInfoList.Clear();
        foreach (var skill in Battle.Skills.Slots)
        {
            CreateSkill_Active(skill);
        }
    }

    private void CreateSkill_Active(BattleData_Skill skill)
    {
        var slot = SkillPrefab.Copy(skill.IsPotion ? SkillOnce : SkillNoOnce).Get<SkillItem_Use>()!;
        slot.Object.Name = $"Skill{SkillInfoList.Count}";
        slot.Object.SetActive(true);
        slot.Object.GetOrAddRect().AnchoredPosition = new Vector2(-xDistance * SkillInfoList.Count, 0);
        slot.Bind(skill, ConfirmUI);
        SkillInfoList.Add(slot);
    }
}
