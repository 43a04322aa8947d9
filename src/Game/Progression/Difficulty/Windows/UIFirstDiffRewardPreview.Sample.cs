namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

/// <summary>The warrior's reward for the easiest tale.</summary>
internal sealed class UIFirstDiffRewardPreviewSample : WindowSample<UIFirstDiffRewardPreview>
{
    protected override void Fill(UIFirstDiffRewardPreview window) =>
        window.ItemId = JobDataExtern.GetDiffRewardId(AccountDataManager.Instance.GetJob(Job_Type.Warrior)!, 0);
}

/// <summary>The elementalist's, which brings an affix.</summary>
internal sealed class AffixRewardPreviewSample : WindowSample<UIFirstDiffRewardPreview>
{
    protected override void Fill(UIFirstDiffRewardPreview window) =>
        window.ItemId = JobDataExtern.GetDiffRewardId(AccountDataManager.Instance.GetJob(Job_Type.Elementalist)!, 1);
}

/// <summary>The paladin's for the dark tale, which is a costume.</summary>
internal sealed class CostumeRewardPreviewSample : WindowSample<UIFirstDiffRewardPreview>
{
    protected override void Fill(UIFirstDiffRewardPreview window) =>
        window.ItemId = JobDataExtern.GetDiffRewardId(AccountDataManager.Instance.GetJob(Job_Type.Paladin)!, 3);
}
