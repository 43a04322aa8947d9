namespace Dusmere.Game;

/// <summary>Tells what the day's first clear of each of the gate's modes pays.</summary>
[TemplatePath("PopWindow/UIDayFirstPassReward")]
public sealed class UIDayFirstPassReward : CampShowcase
{
    protected override void OnStarted() => View.Show(
        RunIcons.Find("Difficulty", "Gift"),
        $"{GameModes.DayReward(GameMode.ChallengeMode).ToSkinStampsStr()}　{GameModes.DayReward(GameMode.FlipMode).ToDarkMeteorStr()}",
        LocalizationManager.Instance.GetString("UIDayFirstPassDesc"));
}
