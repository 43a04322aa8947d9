namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A scene that is there for one window: the choice of the chapter, or that of the hero, behind which lies the camp.</summary>
public sealed class ChoiceScene : Component
{
    public bool ChoosesHero { get; set; }

    protected override void OnStarted()
    {
        if (ChoosesHero)
        {
            PopupWindowManager.Instance.showPopupWindow<UIPickCharactors>()?.OnReturn = RunRoads.GoHome;
        }
        else
        {
            PopupWindowManager.Instance.showPopupWindow<UISelectChapters>();
        }
    }
}
