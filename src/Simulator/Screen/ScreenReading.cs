/*
 * Writes fights, maps and the forecast on the monster's life bar as plain text, once from the
 * objects on the screen and once from the game's data, so that a caller can compare the two as
 * strings. Both halves of such a pair must keep the same fields, order and separators, so a change
 * to one needs its match in the other. The numbers of the hands come from card previews alone.
 * Nothing is remembered between calls, and the screen half needs the HUD it reads to be there.
 */
namespace Dusmere.Simulator;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Reads the screen as a player would, and writes down in the same form what the rules have.</summary>
public static class ScreenReading
{
    /// <summary>
    /// The order is that of the first eight fields in FightByTheRules; the two rows of buffs
    /// follow.
    /// </summary>
    private static readonly string[] FightParts =
        ["PlayerHp", "EnemyHp", "ActionIcon", "PlayerMana", "Gold", "Stun", "PlayerDeck", "PlayerGrave"];

    /// <summary>
    /// Objects on the map are matched by these names, so a house's object must be called just as
    /// its GridType.
    /// </summary>
    private static readonly string[] Houses =
    [
        .. Enum.GetValues<GridType>()
            .Where(static kind => MapDataExtern.IsBuild(new GridData { gridType = kind }))
            .Select(static kind => $"{kind}"),
    ];

    /// <summary>
    /// Hidden parts are found too: a stun meter out of use then reads as an empty text, as the
    /// rules write it, while a missing name fails.
    /// </summary>
    public static SceneObject Hud(string path) =>
        path.Split('/').Aggregate(BattleUINew.Instance!.Object, static (at, name) => at.FindBelow(name, includeHidden: true)!);

    /// <summary>The texts that can be seen at and below an object, in their order.</summary>
    public static string Texts(SceneObject part) =>
        string.Join(' ', part.GetAllBelow<Label>()
            .Where(static label => label.IsOn && label.Text.Length > 0)
            .Select(static label => label.Text));

    /// <summary>Lives, shields, action, mana, gold, the stun meter, both piles and the buffs, as the HUD writes them.</summary>
    public static string FightOnScreen()
    {
        return string.Join(" | ", [.. FightParts.Select(Hud).Select(Texts), Row("PlayerBuff"), Row("MonsterBuff")]);

        // Signs that still wait for their turn are no fault.
        static string Row(string name)
        {
            // Sorted as text, like the rules' row, so the order in which the icons stand doesn't
            // count.
            var row = Hud(name).Get<BattleUI_BaseRoleBuff>()!;
            row.CatchUp();
            return string.Join(' ', row.BuffIconList
                .Where(static icon => icon.layer > 0)
                .Select(static icon => $"{icon.config.id}:{icon.Count.Text}").Order());
        }
    }

    public static string FightByTheRules(BattleDataCenter battle)
    {
        var (hero, monster) = (battle.BattleDataPlayer, battle.BattleDataMonster);
        // Without a meter the field stays empty but keeps its place, or all later fields would
        // shift.
        bool hasMeter = hero.heroData.job == (int)Job_Type.Warrior && monster.heroData.maxDizziness > 0;
        return string.Join(
            " | ", Life(hero), Life(monster), $"{hero.Action}/{hero.heroData.action}", hero.MpAll, hero.heroData.coin,
            hasMeter ? $"{monster.heroData.dizziness}/{monster.heroData.maxDizziness}" : "",
            hero.DeckNum, hero.GraveNum, Row(hero), Row(monster));

        // A blow may take life below zero: -3 of 50 with a shield of 4 reads "0/50 4", and without
        // a shield "0/50".
        static string Life(BattleData_Role role) =>
            $"{int.Max(0, role.heroData.hp)}/{role.heroData.maxhp}{(role.GetShieldLayer() is > 0 and var shield ? $" {shield}" : "")}";

        // A buff that doesn't stack keeps its colon with nothing behind it. Cards that act twice
        // are counted outside the buffs, so their entry is added before the sorting.
        static string Row(BattleData_Role role) => string.Join(' ', role.buffs
            .Where(static buff => BattleUI_BaseRoleBuff.IsListed(buff.config))
            .Select(static buff => $"{buff.buffID}:{(buff.Definition.IsOverlay ? buff.layer : "")}")
            .Concat(role.CardsToActTwice is > 0 and var waiting ? [$"{BuffLogicManager.Encore}:{waiting}"] : []).Order());
    }

    /// <summary>The numbers of both hands, from the last previews or from new ones.</summary>
    public static string HandNumbers(BattleDataCenter battle, bool isFresh)
    {
        if (isFresh)
        {
            // The hero's cards are previewed one by one, the monster's as a whole turn.
            battle.BattleDataPlayer.GetHandCardCopy().ForEach(static card =>
                CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true));
            CardSimulationManager.SimulateTurn(battle.BattleDataMonster);
        }

        return string.Join(' ', battle.BattleDataPlayer.cardHands.Concat(battle.BattleDataMonster.cardHands).Select(static card =>
            $"{card.config.name}:{card.RealDamagePoint}:{card.RealShieldPoint}{(card.simulaterResult.IsLeftOver ? ":dark" : "")}"));
    }

    /// <summary>What the monster's life bar says about the lifted card.</summary>
    public static string ForecastOnScreen() =>
        Hud("EnemyHp").GetBelow<BattleUIMonsterHp>()! is { Forecast.ActiveSelf: true } bar ? bar.TextForecast.Text : "";

    /// <summary>
    /// Reads the card's last preview, so the card must have been simulated against the present
    /// state.
    /// </summary>
    public static string ForecastByTheRules(BattleData_Card card)
    {
        int now = card.Role.oppositeRole.heroData.hp;
        // With 30 lives, a preview of -4 becomes 0 and gives a forecast from 30 to 0; one of 35
        // becomes 30, and no loss means an empty text.
        int left = int.Clamp(card.simulaterResult.hp, 0, now);
        return left < now ? $"{now} → <color=#B24A3F>{left}</color>" : "";
    }

    /// <summary>The hero's panel, his place, the ways on, and what stands on the open cells.</summary>
    public static string MapOnScreen(MapGenerator scene)
    {
        var panel = Mouse.Find("Hud/Player")!.Get<UIPlayerPanel>()!;
        // The place comes from where the figure stands, not from the data, so a figure left behind
        // shows up as a difference.
        var here = scene.FindMapNodeOfPosition(scene.playerAgent.Object.Position)?.data;
        // Only searched cells count, and other objects on them are passed over. The order is that
        // of Cells(), as in MapByTheRules.
        var things = from cell in scene.Visit.Map.Cells()
                     from thing in scene.NodeOf(cell)!.Object.Children
                     where cell.isSearched == 1 && thing.IsActive && (thing.Name == "Monster" || Houses.Contains(thing.Name))
                     select $"{cell.x},{cell.y}:{thing.Name}";
        return string.Join(
            " | ", panel.PlayLevel.Text, Texts(panel.Bars.Life.Object),
            panel.GoldNum.Text, panel.MeteorNum.Text, Texts(Mouse.Find("BtnDeck/Count")!),
            $"{here?.x},{here?.y}", Mouse.Find("BtnNextLevel") is not null, string.Join(' ', things));
    }

    public static string MapByTheRules(Exploration visit)
    {
        var hero = PlayerData.Instance.Hero;
        var things = visit.Map.Cells()
            .Where(static cell => cell.isSearched == 1 && Standing(cell) is not null)
            .Select(static cell => $"{cell.x},{cell.y}:{Standing(cell)}");
        return string.Join(
            " | ", hero.level, $"{hero.hp}/{hero.maxhp}", hero.coin, hero.MeteorNum, hero.cards.Count,
            $"{visit.Here.x},{visit.Here.y}", visit.IsDoorOpen, string.Join(' ', things));
    }

    /// <summary>
    /// Null leaves the cell out of the list.
    /// </summary>
    private static string? Standing(GridData cell) =>
        cell.gridType == GridType.Enemy ? "Monster" : MapDataExtern.IsBuild(cell) ? $"{cell.gridType}" : null;
}
