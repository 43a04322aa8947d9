/*
 * Shows the showcase with the skill, medicines left out, and with the rune that have the longest
 * descriptions, which need the most room.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UIShowNewSkillSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() =>
        new SkillGainNotice(Tables._allSkills.Values
            .Where(static skill => !skill.IsMedicine())
            .MaxBy(static skill => skill.GetDoc().Length)!);
}

internal sealed class UIShowNewSkillRuneSample : PromptSample<UIShowNewSkill>
{
    protected override Prompt MakePrompt() =>
        new RuneGainNotice(Tables.GetRuneConfig()!.Values.MaxBy(static rune => rune.GetDoc().Length)!);
}
