namespace Dusmere.Game;

/// <summary>
/// The game was closed over the defeat of a challenge. The battle is gone: who rises begins his fight anew, or stands before the
/// choice that led to it, with the life that he had there.
/// </summary>
public sealed class UnansweredDefeat() : DefeatPrompt(isGiveUp: false)
{
    public override int LifeOnRevival => PlayerData.Instance.Hero.hp;

    public override string StoryKey => MapFights.Interrupted is null ? "UILoseStoryBeforeChoice" : "UILoseStoryBeforeFight";

    protected override void Revive() => RunSave.Note(static hero => (hero.HasCalculate, hero.resurgenceNum) = (0, hero.resurgenceNum + 1));
}
