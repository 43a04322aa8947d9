namespace Dusmere.RandomEvents.Effect;

using Dusmere.Data;

/// <summary>Takes kills back. The floor must hold monsters enough to make up for them.</summary>
[RandomEventEffectAttr("LOSSKILLMONSTER", "int")]
public sealed class LossKillMonster : RandomEventEffectInt
{
    protected override void Apply()
    {
        DungeonExtern.AddDungeonMonsterKillNum(Run.Floor, -Value);
        Run.SaveData();
    }
}
