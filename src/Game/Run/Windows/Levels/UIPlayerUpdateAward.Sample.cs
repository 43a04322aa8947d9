namespace Dusmere.Game;

internal sealed class UIPlayerUpdateAwardSample : LevelUpSample<UIPlayerUpdateAward>
{
    protected override Prompt MakePrompt()
    {
        var level = Level(2);
        level.award.AddRange(Run.GetDropAwardResult(3, 2, (int)StaffPool.LevelUp));
        return new LevelAwardPrompt(level);
    }
}
