namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>So many chests on free ground.</summary>
[RandomEventEffectAttr("SUMMONCHEST", "int")]
public sealed class SummonChest : RandomEventEffectInt
{
    protected override void Apply() => MapDataExtern.SummonChest(Map, Value);
}
