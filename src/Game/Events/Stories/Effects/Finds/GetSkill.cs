namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>A potion, or a skill that the hero does not know yet. For a potion without room he may give an old one up.</summary>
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
        else if (row.IsMedicine() && !HeroExtern.HasRoomFor(Hero, row))
        {
            RunStage.Tip(row.GetLimitTip());
            new MedicineSwapPrompt(Value).Ask(onDone);
        }
        else
        {
            HeroExtern.GrantSkill(Hero, Value, onDone);
        }
    }
}
