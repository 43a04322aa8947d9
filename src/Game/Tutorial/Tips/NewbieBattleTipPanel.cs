namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.ProtoConfig;

/// <summary>The place in a battle where the hero's own tip appears. It also asks for the tips of a very first battle.</summary>
public sealed class NewbieBattleTipPanel : Component, IInterfaceElement
{
    private JobTipPanel? jobTipPanel;

    private static Job_Type Job => (Job_Type)PlayerData.Instance.Hero.job;

    protected override void OnCreated() => this.Listen<GuideEventInitBattleTipPanel>(() =>
    {
        ShowFirstEnterTip();
        ShowTipByJob();
    });

    private static void ShowFirstEnterTip()
    {
        if (Job == Job_Type.Warrior)
        {
            EventCenter.instance.Raise(new GuideEventShowPlayerCardTip());
        }
    }

    private void ShowTipByJob()
    {
        if (jobTipPanel is null && OfferedJobs.Include(Job))
        {
            jobTipPanel = Templates.Current.Find($"Newbie/Job{Job}Tips")?.Make($"Job{Job}Tips", Object).Get<JobTipPanel>();
            jobTipPanel?.Init();
        }
    }
}
