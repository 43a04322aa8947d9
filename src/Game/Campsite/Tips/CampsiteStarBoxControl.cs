namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The star box in the camp: it opens and closes with its windows.</summary>
public sealed class CampsiteStarBoxControl : Component, IPointerClick
{
    public Animator? AniPlay { get; set; }

    public ParticleSystem? OpenParticle { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CampsiteManager.Find() is { MapClick.Enabled: true })
        {
            EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(CampsiteBuildType.Treasure, Object));
        }
    }

    protected override void OnStarted()
    {
        EventCenter.instance.AddListener<CampEventOpenStarBox>(PlayOpenEffect);
        EventCenter.instance.AddListener<CampEventCloseStarBox>(AfterOpenStarBox);
    }

    protected override void OnDestroyed()
    {
        EventCenter.instance.RemoveListener<CampEventOpenStarBox>(PlayOpenEffect);
        EventCenter.instance.RemoveListener<CampEventCloseStarBox>(AfterOpenStarBox);
    }

    private void PlayOpenEffect(CampEventOpenStarBox e)
    {
        AniPlay?.Play("OpenBox");
        TimerManager.Instance.addDelayTimerf(0.1f, _ => OpenParticle?.Play(), this);
    }

    private void AfterOpenStarBox(CampEventCloseStarBox e) => AniPlay?.Play("CloseBox");
}
