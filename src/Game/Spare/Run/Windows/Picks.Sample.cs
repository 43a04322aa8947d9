/*
 * Prepares the run and its hero so that three picking windows have something to offer. The card
 * sample allows refreshes and offers six sample cards. The two rune samples differ only in their
 * window: the shared base adds runes to a level and wraps it in a LevelRunePrompt.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

internal sealed class UISelectcardSample : PromptSample<UISelectcard>
{
    public override string? WayOut => null;

    protected override Prompt MakePrompt()
    {
        (Run.Job.increment!.OpenRefreshCard, Run.Hero.RefreshCardNum) = (1, 1);
        var result = new BattleResult { RefreshCardChance = 1 };
        result.rewardCards.AddRange(SampleCards.Ids(6));
        return new CardChoicePrompt(result.rewardCards, result);
    }
}

/// <summary>The hero has one head of the tree, and is offered two of its followers and another head.</summary>
internal abstract class OlderRunePickSample<T> : LevelUpSample<T> where T : Window
{
    protected override Prompt MakePrompt()
    {
        var (level, heads) = (Level(6), Run.GetPreviewTalentLv1([]));
        // Removing the head first keeps it from being entered twice when the hero already wears
        // it.
        Run.Hero.EquipRunes.Remove(heads[0]);
        Run.Hero.EquipRunes.Add(heads[0]);
        // At most three runes are added, and heads must hold at least two ids.
        level.runes.AddRange([.. Run.GetPreviewTalentLv2(heads[0]).Take(2), heads[1]]);
        return new LevelRunePrompt(level);
    }
}

internal sealed class UISelectTalentSample : OlderRunePickSample<UISelectTalent>;

internal sealed class UISelectSkillSample : OlderRunePickSample<UISelectSkill>;
