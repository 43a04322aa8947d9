/*
 * Announces a reached level with its picture and a line made of the job's name, the unlock word
 * and the level's name. UnlockDifficulty must be set before OnStarted reads it.
 */
namespace Dusmere.Game;

/// <summary>Says that the run's job has reached a level.</summary>
[TemplatePath("PopWindow/UnlockPanel")]
public sealed class UIUnlockDifficulryPanel : CampShowcase
{
    public int UnlockDifficulty { get; set; }

    protected override void OnStarted()
    {
        var texts = LocalizationManager.Instance;
        // Picture names count from 1, so level 2 takes nandu3.
        View.Show(
            RunIcons.Find("Difficulty", $"nandu{UnlockDifficulty + 1}"),
            $"{JobDataRes.GetName(PlayerData.Instance.JobData)} · "
                + $"{texts.GetString("unlock")}{texts.GetString(DifficultyItem.NameKey(UnlockDifficulty))}");
    }
}
