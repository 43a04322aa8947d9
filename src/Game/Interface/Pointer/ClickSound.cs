namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The sound that a control makes when it is used, by its key in the sound table.</summary>
public sealed class ClickSound : Component, IInterfaceElement, IPointerClick
{
    public string Sound { get; set; } = "Button";

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Get<Control>() is { IsUsable: true })
        {
            AudioManager.Shot(ConfigureManager.Instance.GetSoundEffects(Sound));
        }
    }
}
