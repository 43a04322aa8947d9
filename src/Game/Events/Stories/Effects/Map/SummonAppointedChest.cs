namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>A chest on free ground that holds this: kind of content, id.</summary>
[RandomEventEffectAttr("SUMMONAPPOINTEDCHEST", "chestContent")]
public sealed class SummonAppointedChest : RandomEventEffectInt2
{
    protected override void Apply() => MapDataExtern.SummonOrderChest(Map, Value1, Value2, 1);
}
