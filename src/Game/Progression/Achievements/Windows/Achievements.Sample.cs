/*
 * Gives the achievement windows something to show as samples. The panel's sample changes the lists
 * of the shared AchievementManager before the window is filled, while the notice's sample only
 * hands its window one entry with id 201.
 */
namespace Dusmere.Game;

/// <summary>Some achievements wait to be paid, and one is half done.</summary>
internal abstract class AchievementSample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var achievements = AchievementManager.Instance;
        // With anything complete already, the lists stay as they are, so preparing twice doesn't
        // add the same entries again.
        if (achievements.GetComplete().Count == 0)
        {
            achievements.GetComplete().AddRange(achievements.GetUnComplete().FindAll(static entry => entry.id is 900 or 2602 or 2810));
            achievements.CheckRepeat();
            // Entry 201 has to be among the incomplete ones here, or this throws.
            achievements.GetUnComplete().Find(static entry => entry.id == 201)!.value = 640;
        }
    }
}

internal sealed class UIAchievementPanelNewSample : AchievementSample<UIAchievementPanelNew>;

internal sealed class AchiveQueneWindowSample : WindowSample<AchiveQueneWindow>
{
    protected override void Fill(AchiveQueneWindow window) =>
        window.data = new TipWndData([new QellData.AchiveData { id = 201 }], static _ => true);
}
