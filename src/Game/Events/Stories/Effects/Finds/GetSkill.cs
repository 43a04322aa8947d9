namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>A potion, or a skill that the hero does not know yet.</summary>
[RandomEventEffectAttr("GETSKILL", "Skill")]
public sealed class GetSkill : RandomEventEffectInt
{
    public override void Start(Action onDone)
    {
        if (ConfigureManager.Instance.GetSkill(Value) is not { } row
            || (!row.IsMedicine() && SkillManager.Instance.GetSkill(Value) is not null))
        {
            onDone();
        }
        else
        {
            HeroExtern.GrantSkill(Hero, Value, onDone);
        }
    }
}
