/*
 * Shows the box window with the warrior's first item, revealed without waiting for the rattle.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class UIStarBoxSample : WindowSample<UIStarBox>
{
    protected override void Fill(UIStarBox window)
    {
        window.Init((int)Job_Type.Warrior, StarBoxLogicManager.Instance.GetContents((int)Job_Type.Warrior)[0]);
        window.Doplay();
    }
}
