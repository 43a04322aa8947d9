/*
 * Puts the drops for level 4 into the level before the prompt is made from it.
 */
namespace Dusmere.Game;

internal sealed class UIPlayerUpdateAwardSample : LevelUpSample<UIPlayerUpdateAward>
{
    protected override Prompt MakePrompt()
    {
        var level = Level(4);
        level.award.AddRange(Run.GetDropAwardResult(3, 4, (int)StaffPool.LevelUp));
        return new LevelAwardPrompt(level);
    }
}
