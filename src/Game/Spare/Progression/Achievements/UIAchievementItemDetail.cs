namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A slip over the monument that says what its tablets are; its template holds the words.</summary>
public sealed class UIAchievementItemDetail : Component, IInterfaceElement
{
    public void ShowItemDetail() => Object.SetActive(true);

    public void Close() => Object.SetActive(false);
}
