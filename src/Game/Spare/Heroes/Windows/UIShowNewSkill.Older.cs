/*
 * Fills the new skill window for three kinds of notice. ShowOlderGain chooses by the type of
 * Prompt and passes its content to a method that sets the title and then the picture and text. A
 * prompt of another type changes nothing here.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

// Gains that have windows of their own by now.
public sealed partial class UIShowNewSkill
{
    /// <summary>
    /// This is the body of a partial method; without it the compiler would drop the calls to it
    /// without an error.
    /// </summary>
    partial void ShowOlderGain()
    {
        switch (Prompt)
        {
            case SingleMedicineNotice found:
                ShowMedicine(found.Medicine);
                break;
            case StartGiftNotice gift:
                ShowInitialReward(gift.Reward);
                break;
            case MeteorGainNotice meteors:
                ShowMeteor(meteors.Count);
                break;
        }
    }

    private void ShowMedicine(Skill medicine)
    {
        View.Title.SetTextByKey(medicine.name);
        View.Show(medicine.GetIcon(), "", CardText.Current.Emphasize(medicine.GetDoc()));
    }

    private void ShowInitialReward(InitialReward config)
    {
        View.Title.SetTextByKey(config.name);
        View.Show(RunIcons.Find("InitialReward", config.icon), "", RunAsking.Text(config.desc ?? ""));
    }

    private void ShowMeteor(int num)
    {
        var job = PlayerData.Instance.Job;
        // The meteor's name and the count are arguments to the text behind the key; a count of 3
        // is passed as "×3".
        View.Title.SetTextByKey("TipJoined", JobDataExtern.GetJobMeteorName(job), $"×{num}");
        View.Show(job.GetJobMeteorIcon(), "", RunAsking.Text("UITipWhenToGetMeteor"));
    }
}
