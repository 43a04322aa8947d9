namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A strip of overlapping bookmarks. The pressed one lies on top, shows its mark "Chosen" and cannot be pressed again.</summary>
public sealed class CardBook : Component, IInterfaceElement
{
    public List<Button> TabToggles { get; set; } = [];

    public void ActiveToggle(int index)
    {
        TurnOnAllToggle();
        Mark(TabToggles[index], isChosen: true);
        TabToggles[index].Object.MoveToFront();
    }

    public void TurnOnAllToggle()
    {
        foreach (var tab in TabToggles)
        {
            Mark(tab, isChosen: false);
            tab.Object.MoveToBack();
        }
    }

    private static void Mark(Button tab, bool isChosen)
    {
        tab.Interactable = !isChosen;
        tab.Object.Need<Image>("Chosen").Enabled = isChosen;
    }
}
