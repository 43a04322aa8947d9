/*
 * Gives level-up samples a common Lvlup with fixed life figures, and no way out but an answer.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

internal abstract class LevelUpSample<T> : PromptSample<T> where T : Window
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected static Lvlup Level(int level) =>
        new() { lvlUpId = level, oriHp = 52, oriMaxHp = 80, addHp = 3, RecoverHp = 9, canRefreshNum = 1 };
}
