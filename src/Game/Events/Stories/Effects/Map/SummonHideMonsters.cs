namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>So many hidden monsters on free ground.</summary>
[RandomEventEffectAttr("SUMMONHIDEMONSTERS", "int")]
public sealed class SummonHideMonsters : RandomEventEffectInt
{
    protected override void Apply() => MapDataExtern.SummonHideMonsters(Map, Value);
}
