/*
 * Brings the player back to the camp and explains it there. GoToCamp loads the scene and, from a
 * callback, raises the event on which Init's listener puts a GuideCover over the game. When the
 * camp reports that it is awake, the cover is closed and the guide moves to GuidePlayerAwake,
 * whose window shows two texts in turn.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.Guide.UI;

/// <summary>The hero wakes in the camp, and is a draft no longer.</summary>
public sealed class Stage9 : GuideStage
{
    private GuideCover? cover;

    public static void GoToCamp() => LevelManager.Instance.LoadSceneWithCloudClose(
        LevelManager.CampsiteScene,
        static () =>
        {
            Raise(new UIEventHideCampsiteMask());
            Raise(new GuideEventBackToCamsite());
        },
        static () => MainMenuBGM.Instance.PlayBGM(),
        isShowtip: false,
        isShowPassLayer: false);

    public override void Init()
    {
        base.Init();
        On<GuideEventBackToCamsite>(_ => cover = PopupWindowManager.Instance.showPopupWindow<GuideCover>());
        On<GuideEventCamsiteAwake>(_ =>
        {
            // Null if the camp awakes without GuideEventBackToCamsite having come first; the step
            // still follows.
            cover?.Close();
            NextStep();
        });
    }

    public override void LoadScene() => GoToCamp();

    protected override IGuideStep[] MakeSteps() => [new GuidePlayerAwake()];
}

public sealed class GuidePlayerAwake : WindowStep<GuideUICamsite>
{
    public override void End()
    {
        base.End();
        Raise(new GuideEventCamsiteGuideEnd());
        Raise(new RoadTipEvent());
    }

    protected override void Fill(GuideUICamsite window, object? argument)
    {
        window.SetTrackTarget(CampsiteManager.Find()?.Player);
        window.SetTip(Text("GuideStage91"));
        // The first click swaps the text and hands over a second handler; that one moves the guide
        // on.
        window.SetNext(() =>
        {
            Debug.Log("#GD#4");
            window.SetTip(Text("GuideStage92"));
            window.SetNext(static () =>
            {
                Debug.Log("#GD#5");
                GuideManager.Instance.NextStep();
            });
        });
    }
}
