/*
 * Fills the showcase for a gain of job meteors: the current run's job supplies name and icon, num
 * the amount.
 */
namespace Dusmere.Game;

using Dusmere.Data;

public sealed partial class UIShowNewSkill
{
    private void ShowMeteor(int num)
    {
        var job = PlayerData.Instance.Job;
        View.Title.SetTextByKey("TipJoined", JobDataExtern.GetJobMeteorName(job), $"×{num}");
        View.Show(job.GetJobMeteorIcon(), "", RunAsking.Text("UITipWhenToGetMeteor"));
    }
}
