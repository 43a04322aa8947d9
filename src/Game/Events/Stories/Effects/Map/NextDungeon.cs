namespace Dusmere.RandomEvents.Effect;

using Dusmere.Data;

/// <summary>On to the next floor; on the last one the tale is won.</summary>
[RandomEventEffectAttr("NEXTDUNGEON", "")]
public sealed class NextDungeon : RandomEventEffect
{
    protected override void Apply() => DungeonExtern.NextLevel(Run.Floor);
}
