/*
 * The outline's active state is the flag itself: IsWaiting reads it back, while setting it also
 * dims the reward and locks its button, so all three change together through this property.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One reward of <see cref="UIBattleClear"/>. It shines until it is taken.</summary>
public sealed class RewardButton : Component, IInterfaceElement
{
    public SceneObject OutLine { get; set; } = null!;

    public LocalizedText Text { get; set; } = null!;

    public AlphaGroup Fading { get; set; } = null!;

    [NotAuthored]
    public bool IsWaiting
    {
        get => OutLine.ActiveSelf;
        set
        {
            OutLine.SetActive(value);
            Fading.Alpha = value ? 1 : 0.45f;
            Get<Button>()!.Interactable = value;
        }
    }
}
