/*
 * Draws the learn button from the state that CheckTalent gives: hidden once owned, pressable only
 * while learnable. Nothing here listens for changes, so the owner calls Show again when meteors or
 * talents change.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The button that learns a talent, with its price, and a word on why it cannot be pressed.</summary>
public sealed class TalentPrice : Component, IInterfaceElement
{
    public Button Button { get; set; } = null!;

    public LocalizedText TextBtnUnlock { get; set; } = null!;

    public LocalizedText Reason { get; set; } = null!;

    public void Show(JobData job, TalentConfig talent)
    {
        var state = JobDataExtern.CheckTalent(job, talent.ID);
        Button.Object.SetActive(state != TalentCheck.Owned);
        Button.Interactable = state == TalentCheck.Learnable;
        string ember = talent.Darkmatter > 0 ? " " + talent.Darkmatter.ToDarkMeteorStr() : "";
        TextBtnUnlock.SetTextByKey("UILearnTalent", talent.MeteorCost.ToJobMeteorStr(job) + ember);
        // Common meteors count towards the price too. At a cost of 5 with 2 held and 1 common, 2
        // are missing; 0 or less means the meteors suffice, so an unaffordable talent is then put
        // down to embers.
        int missing = talent.MeteorCost - job.HoldMeteorNum - AccountDataManager.Instance.AccountData.CommonMeteor;
        Reason.SetTextByKey(state switch
        {
            TalentCheck.Owned => "UITalentLearnt",
            TalentCheck.OutOfReach => "UITalentOutOfReach",
            TalentCheck.Unaffordable => missing > 0 ? "UITalentTooDear" : "UITalentNoEmbers",
            TalentCheck.Closed => "UITipPleaseUnlockThisJob",
            _ => "",
        }, missing);
    }
}
