/*
 * Adds just the last drop for level 7, as the window shows a single award.
 */
namespace Dusmere.Game;

internal sealed class UIPlayerUpdateAwardSpecialSample : LevelUpSample<UIPlayerUpdateAwardSpecial>
{
    protected override Prompt MakePrompt()
    {
        var level = Level(7);
        level.award.Add(Run.GetDropAwardResult(3, 7, (int)StaffPool.LevelUp)[^1]);
        return new SingleAwardPrompt(level);
    }
}
