namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>So many monsters on free ground.</summary>
[RandomEventEffectAttr("SUMMONMONSTERS", "int")]
public sealed class SummonMonsters : RandomEventEffectInt
{
    protected override void Apply() => MapDataExtern.SummonMonsters(Map, Value);
}
