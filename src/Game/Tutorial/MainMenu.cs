/*
 * Opens the guide with a chain of popups, each handed the methods that its buttons run. Without
 * guide data the path is Start, Step0, and then Step1 into a new guide or Step2, the second
 * question; with data it is one message and then Continue.
 */
namespace Dusmere.Guide;

using System;
using Dusmere.Game;

/// <summary>The storyteller's first questions. Whoever declines is asked once more, and then never again.</summary>
public sealed class MainMenu : GuideStepBase
{
    private static GuideManager Manager => GuideManager.Instance;

    public override void Start(object?[] paras)
    {
        if (Manager.Data is null)
        {
            Tell("Guide73", Step0);
        }
        else
        {
            Tell("Guide03", Manager.Continue);
        }
    }

    private static void Step0() =>
        PopupWindowManager.Instance.ShowTwoButtonTipProTransparent(
            Text("Guide01"), Text("Guide02"), Text("Guide07"), Text("Guide06"), Step1, Step2);

    private static void Step1() => Tell("Guide04", Manager.StartNewGuide);

    private static void Step2() =>
        PopupWindowManager.Instance.ShowTwoButtonTipProTransparent(
            null, Text("Guide05"), Text("Guide010"), Text("Guide011"), NormalGame, Manager.StartNewGuide);

    private static void NormalGame()
    {
        Manager.JumpGuide();
        EventCenter.instance.Raise(new RoadTipEvent());
    }

    /// <summary>
    /// If no popup can be had, the follow-up is not passed on and the chain stops here.
    /// </summary>
    private static void Tell(string textKey, Action then) =>
        PopupWindowManager.Instance.showPopupWindow<UIOneButtonTipForGuide>()?.ShowMessage("", Text(textKey), Text("Guide09"), then);
}
