namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>A potion, or a skill that the hero does not know yet.</summary>
[RandomEventEffectAttr("GETSKILL", "Skill")]
public sealed class GetSkill : RandomEventEffectInt
{
    protected override void Apply()
    {
        if (ConfigureManager.Instance.GetSkill(Value) is { } row
            && (row.isNeedDeleteAfterUse != 0 || SkillManager.Instance.GetSkill(Value) is null))
        {
            HeroExtern.GrantSkill(Hero, Value, null);
        }
    }
}
