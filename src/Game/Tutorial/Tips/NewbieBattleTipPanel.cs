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
        if (jobTipPanel is null && Job is Job_Type.Warrior or Job_Type.Samurai or Job_Type.Paladin or Job_Type.Elementalist or Job_Type.Necromancer or Job_Type.Alchemist)
        {
            jobTipPanel = Templates.Current.Find($"Newbie/Job{Job}Tips")?.Make($"Job{Job}Tips", Object).Get<JobTipPanel>();
            jobTipPanel?.Init();
        }
    }
}
