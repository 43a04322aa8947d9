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
            if (effect[0].Split(';') is ["AddBuff", var id, _])
            {
                var bare = new Buff { id = id.ToInt(), isOverlay = 1, buffIcon = "NULL", Intentions = "", selfCleaning = "" };
                ConfigureManager.Instance.GetAllBuff()!.TryAdd(bare.id, bare);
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

    /// <summary>Lives, shields, buffs, action, mana, gold, the stun meter and both piles, as the HUD writes them.</summary>
    public static string StateOnScreen(this FightFixture fight)
    {
        string[] parts = ["PlayerHp", "EnemyHp", "ActionIcon", "PlayerMana", "Gold", "Stun", "PlayerDeck", "PlayerGrave"];
        return string.Join(" | ", [.. parts.Select(fight.Reads), Row("PlayerBuff"), Row("MonsterBuff")]);

        string Row(string name) => string.Join(' ', fight.Hud(name).Get<BattleUI_BaseRoleBuff>()!.BuffIconList
            .Where(icon => icon.layer > 0).Select(icon => $"{icon.config.id}:{icon.Count.Text}").Order());
    }

    public static string StateByTheRules(this FightFixture fight)
    {
        var (hero, monster) = (fight.Hero, fight.Monster);
        bool hasMeter = hero.heroData.job == (int)Job_Type.Warrior && monster.heroData.maxDizziness > 0;
        return string.Join(
            " | ", Life(hero), Life(monster), $"{hero.Action}/{hero.heroData.action}", hero.MpAll, hero.heroData.coin,
            hasMeter ? $"{monster.heroData.dizziness}/{monster.heroData.maxDizziness}" : "", hero.DeckNum, hero.GraveNum, Row(hero), Row(monster));

        static string Life(BattleData_Role role) =>
            $"{int.Max(0, role.heroData.hp)}/{role.heroData.maxhp}{(role.GetShieldLayer() is > 0 and var shield ? $" {shield}" : "")}";

        static string Row(BattleData_Role role) => string.Join(' ', role.buffs.Where(buff => BattleUI_BaseRoleBuff.IsListed(buff.config))
            .Select(buff => $"{buff.buffID}:{(buff.Definition.IsOverlay ? buff.layer : "")}").Order());
    }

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
                    choice.Pick(choice.ShowingCardList[i].CardData);
                }

                choice.Close();
                fight.Host.Frame();
            }
        }

        fight.Until(() => BattleUINew.Instance!.IsCaughtUp, "the HUD to catch up");
    }
}
