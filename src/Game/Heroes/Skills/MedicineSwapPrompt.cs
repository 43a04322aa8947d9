namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The hero's hands are full: the oldest medicine may make room for a new one.</summary>
/// <param name="newMedId">The skill that the new medicine is.</param>
/// <param name="replaced">Uses the offer up, after the swap and before the save.</param>
public sealed class MedicineSwapPrompt(int newMedId, Action? replaced = null) : Prompt
{
    public int NewMedId { get; } = newMedId;

    public int OldMedId { get; } = HeroExtern.GetOnceSkills(PlayerData.Instance.Hero).FirstOrDefault();

    public override IEnumerable<Answer> Answers => [new(nameof(Replace), NewMedId, Replace), new(nameof(Keep), Keep)];

    public void Replace() => Finish(done =>
    {
        var run = PlayerData.Instance;
        HeroExtern.RemoveSkill(run.Hero, OldMedId);
        HeroExtern.AddSkill(run.Hero, SkillDataExtern.CreateSkillData(NewMedId), null, isNeedPop: false);
        replaced?.Invoke();
        run.SaveData();
        done();
    });

    public void Keep() => Finish();
}
