namespace Dusmere.Game.Tests;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Reads the HUD of a fight as a player would, and makes things happen in it.</summary>
internal static class HudFixture
{
    public static SceneObject Hud(this FightFixture fight, string path) =>
        path.Split('/').Aggregate(BattleUINew.Instance!.Object, (at, name) => at.FindBelow(name, includeHidden: true)!);

    /// <summary>The texts that can be seen at and below a part, in their order.</summary>
    public static string Reads(this FightFixture fight, string path) =>
        string.Join(' ', fight.Hud(path).GetAllBelow<Label>().Where(label => label.IsOn && label.Text.Length > 0).Select(label => label.Text));

    /// <summary>Lets the rules carry out effects, written as "key;parameter@Target", and waits until they are shown.</summary>
    public static void Do(this FightFixture fight, params string[] effects)
    {
        foreach (string[] effect in effects.Select(text => text.Split('@')))
        {
            // Heroes whose buffs have no rows yet get bare ones.
            if (effect[0].Split(';') is ["AddBuff", var id, _] && !ConfigureManager.Instance.GetAllBuff()!.ContainsKey(id.ToInt()))
            {
                fight.Battle.Tables.Add(new Buff { id = id.ToInt(), isOverlay = 1, buffIcon = "NULL", Intentions = "", selfCleaning = "" });
            }

            var row = SyntheticIntention.CreateCustomIntention("test", effect[0], 0, "NULL", "Self");
            row.target = effect.Length > 1 ? effect[1] : "Self";
            var from = new IntentionFrom(EIntentionFrom.FromSkill, 0, 0, owner: null);
            fight.Battle.Logic.Execute(BattleData_Intention.CreateIntention(new IntentionDefinition(row), from, fight.Hero), fight.Hero);
        }

        fight.Battle.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        fight.Battle.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        fight.CatchUp();
    }

    public static void CatchUp(this FightFixture fight)
    {
        fight.Settle();
        fight.Until(() => BattleUINew.Instance!.IsCaughtUp, "the HUD to catch up");
    }
}
