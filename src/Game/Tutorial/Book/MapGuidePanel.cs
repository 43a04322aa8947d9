namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>The guide book in the map's corner. While the storyteller himself is there, it isn't.</summary>
public sealed class MapGuidePanel : Component, IInterfaceElement
{
    public Button BtnGuide { get; set; } = null!;

    public static void OnBtnGuide()
    {
        if (NewbieGuideManager.Instance.IsShowAdventureGuideWindow)
        {
            AdventureGuideWindow.Show();
        }
    }

    protected override void OnCreated()
    {
        BtnGuide.Click.Add(OnBtnGuide);
        Object.SetActive(!GuideManager.Instance.IsGuiding);
    }
}
