/*
 * Turns a tap on the box into a request for the Treasure screen, and plays the box's animations.
 * The tap itself moves nothing: the box opens and closes when the two camp events arrive, whoever
 * raises them.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The star box in the camp: it opens and closes with its windows.</summary>
public sealed class CampsiteStarBoxControl : Component, IClickable, IPointerClick
{
    public Animator AniPlay { get; set; } = null!;

    public ParticleSystem OpenParticle { get; set; } = null!;

    public bool CanBeClicked => CampsiteManager.Find() is { TakesTaps: true };

    public void OnPointerClick(PointerEvent pointer) => OnClick();

    public void OnClick()
    {
        // Asked here because OnPointerClick passes the tap on without asking.
        if (CanBeClicked)
        {
            EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(CampsiteBuildType.Treasure, Object));
        }
    }

    protected override void OnStarted()
    {
        this.Listen<CampEventOpenStarBox>(PlayOpenEffect);
        this.Listen<CampEventCloseStarBox>(AfterOpenStarBox);
    }

    private void PlayOpenEffect(CampEventOpenStarBox e)
    {
        AniPlay.Play("OpenBox");
        // The particles start a tenth of a second after the lid.
        TimerManager.Instance.addDelayTimerf(0.1f, _ => OpenParticle.Play(), this);
    }

    private void AfterOpenStarBox(CampEventCloseStarBox e) => AniPlay.Play("CloseBox");
}
