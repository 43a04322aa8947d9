namespace Dusmere.RandomEvents.Effect;

/// <summary>Closes the story; a house that tells it stays.</summary>
[RandomEventEffectAttr("LEAVE", "")]
public sealed class Leave : RandomEventEffect
{
    protected override void Apply() => Delegates.CloseStoryBoard();
}
