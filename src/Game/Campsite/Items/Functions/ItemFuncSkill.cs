namespace Dusmere.Item;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>One more start rune for a job: job; rune.</summary>
[ItemFuction("Skill", "Job;Rune")]
internal sealed class ItemFuncSkill() : ItemFunWithNumbers("Skill", 2)
{
    protected override void Trigger(List<int> numbers)
    {
        Data.StarSkills.Add(new StarUpSkillData { JobType = numbers[0], StarLevel = numbers[1] });
        Account.SaveAccountData();
    }
}
