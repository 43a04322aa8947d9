namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Keeps the picture or text of its object one step in front of its parent's picture, whatever order that is given.</summary>
public sealed class CardLayerSetter : Component, IFixedStepHook
{
    private Visual? own;
    private Visual? parentSprite;

    public void OnFixedStep()
    {
        if (own.IsAlive() && parentSprite.IsAlive())
        {
            own.Order = parentSprite.Order + 1;
        }
    }

    protected override void OnStarted() => (own, parentSprite) = (Get<Visual>(), Object.Parent?.Get<Visual>());
}
