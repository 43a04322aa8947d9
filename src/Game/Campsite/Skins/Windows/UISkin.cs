/*
 * Keeps two costumes apart: job.skinId, which the hero wears, and uiShowSkinId, which is merely
 * shown. SetJob must run before a tap or the closing, as it sets the job and builds the entries. A
 * tap goes to Select, which sends out the price and a callback to Buy as an event. Closing puts
 * the stage back to the worn costume.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The wardrobe beside the stage. An owned costume is put on at once; any other is only tried on.</summary>
[TemplatePath("PopWindow/UISkin")]
public sealed class UISkin : PopupWindow
{
    private readonly List<SkinItem> skinItemsList = [];
    private JobData job = null!;
    private int uiShowSkinId;

    public UISkin()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    public SkinItem ItemTemplate { get; set; } = null!;

    public SceneObject Content { get; set; } = null!;

    public void SetJob(JobData shown, List<Skin> skinsConfig)
    {
        job = shown;
        // A skinId of 0 means that nothing is worn yet. Wear refuses a costume that is locked or
        // belongs to another job, and the 0 then stays.
        if (job.skinId == 0 && skinsConfig is [var first, ..])
        {
            first.Wear(job);
        }

        skinItemsList.ForEach(static item => item.Object.Destroy());
        skinItemsList.Clear();
        foreach (var skin in skinsConfig)
        {
            var entry = ItemTemplate.Object.Copy(Content);
            entry.Name = $"Skin{skinItemsList.Count}";
            entry.SetActive(true);
            entry.Get<Button>()!.Click.Add(() => Select(skin));
            skinItemsList.Add(entry.Get<SkinItem>()!);
            skinItemsList[^1].SkinConfig = skin;
        }

        uiShowSkinId = job.skinId;
        Refresh();
        EventCenter.instance.Raise(new EvtRefreshBuySkinBtn(false, 0, null));
    }

    public override void OnClosed()
    {
        // Only a costume that was tried on has to be taken back, and only while the stage still
        // shows this job.
        if (uiShowSkinId != job.skinId && UICharactorDetail.Instance is { } stage && stage.JobType == JobDataExtern.JobType(job))
        {
            stage.TryOn(job.skinId);
        }

        EventCenter.instance.Raise(new EvtRefreshBuySkinBtn(false, 0, null));
    }

    protected override void OnStarted() => this.Listen<EvtCloseSkin>(Close);

    private void Select(Skin skin)
    {
        if (skin.ID != uiShowSkinId)
        {
            uiShowSkinId = skin.ID;
            // Wear changes job.skinId only for an owned costume; for any other the stage alone
            // changes.
            skin.Wear(job);
            UICharactorDetail.Instance?.TryOn(skin.ID);
            Refresh();
            EventCenter.instance.Raise(new EvtRefreshBuySkinBtn(skin.IsSkinNeedBuy(), skin.price, () => Buy(skin)));
        }
    }

    private bool Buy(Skin skin)
    {
        if (!skin.BuySkin())
        {
            return false;
        }

        AudioManager.Shot("goumai");
        // This has to follow the purchase, since Wear accepts a costume only once it is unlocked.
        skin.Wear(job);
        Refresh();
        return true;
    }

    private void Refresh() =>
        skinItemsList.ForEach(item =>
            item.Refresh(isSelected: item.SkinConfig.ID == uiShowSkinId, isWorn: item.SkinConfig.ID == job.skinId));
}
