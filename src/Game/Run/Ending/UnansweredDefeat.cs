namespace Dusmere.Game;

/// <summary>
/// The game was closed over the defeat of a challenge. The battle is gone: who rises begins his fight anew, or stands before the
/// choice that led to it, with no less life than he had there.
/// </summary>
public sealed class UnansweredDefeat() : DefeatPrompt(isGiveUp: false)
{
    public override int LifeOnRevival => int.Max(PlayerData.Instance.Hero.hp, base.LifeOnRevival);

    public override string StoryKey => MapFights.Interrupted is null ? "UILoseStoryBeforeChoice" : "UILoseStoryBeforeFight";

    protected override void Revive()
    {
        int life = LifeOnRevival;
        RunSave.Note(hero => (hero.HasCalculate, hero.resurgenceNum, hero.hp) = (0, hero.resurgenceNum + 1, life));
    }
}
