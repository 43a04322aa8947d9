/*
 * Adds kills to the current floor's count and saves the run, then raises the interface event, so
 * listeners run after the count has changed.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Data;
using Dusmere.Game;

/// <summary>Counts that many kills towards waking the boss.</summary>
[RandomEventEffectAttr("ADDKILLMONSTER", "int")]
public sealed class AddKillMonster : RandomEventEffectInt
{
    protected override void Apply()
    {
        DungeonExtern.AddDungeonMonsterKillNum(Run.Floor, Value);
        Run.SaveData();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnFrenshWorldUi);
    }
}
