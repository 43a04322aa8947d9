namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>So many chests that bite on free ground.</summary>
[RandomEventEffectAttr("SUMMONMIMIC", "int")]
public sealed class SummonMimic : RandomEventEffectInt
{
    protected override void Apply() => MapDataExtern.SummonMimic(Map, Value);
}
