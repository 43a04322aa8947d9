namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>Completes the achievement of that id, if it is in progress.</summary>
[RandomEventEffectAttr("COMPLETEARCHIVE", "int")]
public sealed class CompleteArchive : RandomEventEffectInt
{
    protected override void Apply() => AchievementManager.Instance.CompleteArchive(Value);
}
