/*
 * Carries out what the panel's buttons ask for. UnlockItem checks the job and the chosen talent,
 * asks before common meteors are spent, and hands over to Learn, which alone unlocks and redraws.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Data;

public sealed partial class UITalentPanel
{
    /// <summary>The player has agreed once to pay with common meteors; this window doesn't ask again.</summary>
    private bool hasPopTip;

    public void ReSetAllTalent() => Ask(Text("UITipResetTalent"), () =>
    {
        JobDataIncrement.ResetAllTalentAndIncrement(curJob);
        RefreshUi();
    });

    private static string Text(string key, params object[] values) => TextForm.Fill(LocalizationManager.Instance.GetString(key), values);

    /// <summary>
    /// If no window opens, nothing is asked and yes doesn't run; refusing has no action.
    /// </summary>
    private static void Ask(string question, Action yes) =>
        Windows.showPopupWindow<UITwoButtonTipWndProOutside>()?.showMessage(question, "", Text("UIConfirm"), Text("UINo"), yes, null);

    private void UnlockItem(Action? afterLearnt)
    {
        if (!JobDataExtern.IsUnLock(curJob))
        {
            Windows.ShowTipByKey("UITipPleaseUnlockThisJob");
        }
        else if (_curChoseItem is { } node && JobDataExtern.CanUnlockThisTalent(curJob, node.config.ID))
        {
            // With 3 job meteors against a cost of 5 the first attempt asks; after a yes, later
            // ones go straight to Learn.
            if (hasPopTip || curJob.HoldMeteorNum >= node.config.MeteorCost)
            {
                Learn(node, afterLearnt);
                return;
            }

            // The answer applies to the node chosen when the question was put, as the closure
            // holds it.
            Ask(Text("UINotEnoughJobMeteor", JobDataRes.GetName(curJob)), () =>
            {
                hasPopTip = true;
                Learn(node, afterLearnt);
            });
        }
    }

    private void Learn(NewTalentItem node, Action? afterLearnt)
    {
        if (JobDataExtern.UnlockTalent(curJob, node.config.ID))
        {
            AudioManager.Shot("jiesuotianfu");
            // Redrawing comes before the animation: it enables the thread's light, which UnlockAni
            // then fills from 0 to 1.
            RefreshUi();
            node.UnlockAni();
            afterLearnt?.Invoke();
        }
    }

    private void ExecuteJobMeteorToCommonMeteor()
    {
        if (SpareMeteors.GetGain(curJob) is > 0 and var gain)
        {
            Ask(
                Text("UIConfirmTransform", curJob.HoldMeteorNum.ToJobMeteorStr(curJob), gain.ToMeteorStr()),
                () => SpareMeteors.Convert(curJob));
        }
    }
}
