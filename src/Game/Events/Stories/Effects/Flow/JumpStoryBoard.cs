/*
 * Prepare hands the page id to KeepPage before Apply runs the board of that same id.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Turns to the page of that id.</summary>
[RandomEventEffectAttr("JUMPSTORYBOARD", "StoryBoard")]
public sealed class JumpStoryBoard : RandomEventEffectInt
{
    public override void Prepare() => RandomEventsManager.Instance.KeepPage(Value);

    protected override void Apply() => RandomEventStoryBoardManager.Instance.RunStoryBoard(Value);
}
