/*
 * Shows or hides the current figure; without one, both calls do nothing.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class UICharactorDetail
{
    public void ShowModel() => CurrentCharactor.OrNone()?.SetActive(true);

    public void HideModel() => CurrentCharactor.OrNone()?.SetActive(false);
}
