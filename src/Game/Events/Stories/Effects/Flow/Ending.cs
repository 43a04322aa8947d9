namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Ends the story for good: the houses that tell it become ground.</summary>
[RandomEventEffectAttr("ENDING", "")]
public sealed class Ending : RandomEventEffect
{
    // The house goes before anything is paid or given, so that no save in between holds both the house and its reward.
    public override void Prepare() =>
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnEndRandom, RandomEventsManager.Instance.GetCurrentRunTime()?.Id ?? 0);

    protected override void Apply() => Delegates.CloseStoryBoard();
}
