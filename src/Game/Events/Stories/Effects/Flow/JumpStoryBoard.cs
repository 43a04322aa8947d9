namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Turns to the page of that id.</summary>
[RandomEventEffectAttr("JUMPSTORYBOARD")]
public sealed class JumpStoryBoard : RandomEventEffectInt
{
    protected override void Apply() => RandomEventStoryBoardManager.Instance.RunStoryBoard(Value);
}
