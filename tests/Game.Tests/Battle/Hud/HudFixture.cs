namespace Dusmere.Game.Tests;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.Simulator;

/// <summary>Reads the HUD of a fight as a player would, and makes things happen in it.</summary>
internal static class HudFixture
{
    public static SceneObject Hud(this FightFixture fight, string path) => ScreenReading.Hud(path);

    public static string Reads(this FightFixture fight, string path) => ScreenReading.Texts(fight.Hud(path));

    /// <summary>Lets the rules carry out effects, written as "key;parameter@Target", and waits until they are shown.</summary>
    public static void Do(this FightFixture fight, params string[] effects)
    {
        foreach (string[] effect in effects.Select(text => text.Split('@')))
        {
            // Heroes whose buffs have no rows yet get bare ones.
            if (effect[0].Split(';') is ["AddBuff", var id, _])
            {
                var bare = new Buff { id = id.ToInt(), isOverlay = 1, buffIcon = "NULL", Intentions = "", selfCleaning = "" };
                ConfigureManager.Instance.GetAllBuff()!.TryAdd(bare.id, bare);
            }

            fight.Battle.Logic.Execute(fight.Hero.Effect(effect[0], effect.Length > 1 ? effect[1] : "Self"), fight.Hero);
        }

        fight.Battle.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        fight.Battle.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        fight.CatchUp();
    }

    public static BattleData_Intention Effect(this BattleData_Role actor, string function, string target = "Self")
    {
        var row = SyntheticIntention.CreateCustomIntention("test", function, 0, "NULL", "Self");
        row.target = target;
        var origin = new IntentionFrom(EIntentionFrom.FromSkill, 0, 0, owner: null);
        return BattleData_Intention.CreateIntention(new IntentionDefinition(row), origin, actor);
    }

    public static string StateOnScreen(this FightFixture fight) => ScreenReading.FightOnScreen();

    public static string StateByTheRules(this FightFixture fight) => ScreenReading.FightByTheRules(fight.Battle);

    /// <summary>Waits until all is shown; of cards that are offered on the way it takes the first.</summary>
    public static void CatchUp(this FightFixture fight)
    {
        var choice = BattleViewManager_Cards.Instance!.Choice;
        while (!fight.IsOver && !fight.Scene.Stage!.IsIdle)
        {
            fight.Until(() => fight.IsOver || fight.Scene.Stage.IsIdle || choice.IsOpen, "the screen to catch up");
            if (choice.IsOpen)
            {
                for (int i = 0; !choice.IsValid; i++)
                {
                    choice.OnChooseCard(choice.ShowingCardList[i].CardData);
                }

                choice.Close();
                fight.Host.Frame();
            }
        }

        fight.Until(() => BattleUINew.Instance!.IsCaughtUp, "the HUD to catch up");
    }
}
