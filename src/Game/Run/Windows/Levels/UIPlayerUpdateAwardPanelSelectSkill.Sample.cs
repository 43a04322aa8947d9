/*
 * Sets OpenRefreshEquip and adds runes for level 3 before the prompt is made, so both are there to
 * read.
 */
namespace Dusmere.Game;

internal sealed class UIPlayerUpdateAwardPanelSelectSkillSample : LevelUpSample<UIPlayerUpdateAwardPanelSelectSkill>
{
    protected override Prompt MakePrompt()
    {
        Run.Job.increment!.OpenRefreshEquip = 1;
        var level = Level(3);
        level.runes.AddRange(Run.GetUpgradeRune(3, []));
        return new LevelRunePrompt(level);
    }
}
