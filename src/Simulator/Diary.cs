/*
 * Listens to the events of the current game and writes them to a text as they happen. Keep must be
 * called once that game is entered, since it takes the event center of that moment. Each heading
 * and turn starts with a line break instead of ending with one, so that the names of cards and
 * skills played later join the turn's line.
 */
namespace Dusmere.Simulator;

using System.IO;
using System.Linq;
using Dusmere.Game;

/// <summary>Writes down the fights of the current game, a line for each turn: how both sides stand, and what the hero does.</summary>
internal static class Diary
{
    public static void Keep(TextWriter diary)
    {
        var events = EventCenter.instance;
        events.AddListener<BattleEventBattleInited>(_ => WriteHeading(diary, BattleDataCenter.Instance));
        events.AddListener<BattleEvent_AfterPlayerTurnStart>(_ => WriteTurn(diary, BattleDataCenter.Instance));
        events.AddListener<BattleEventPlayerPlayCard>(e => diary.Write(" " + e.Card.config.name));
        events.AddListener<BattleEventReleaseASkill>(e => diary.Write(" " + e.BattleDataSkill.Config.name));
    }

    private static void WriteHeading(TextWriter diary, BattleDataCenter battle)
    {
        var hero = battle.BattleDataPlayer.heroData;
        // Sorted first, so that piles come by card id: cards 5, 3, 5 give one of 3, then two of 5.
        var deck = hero.cards.Order().CountBy(card => card).Select(pile => $"{pile.Value} {battle.Tables.Card(pile.Key)?.Row.name}");
        diary.WriteLine();
        diary.Write($"{battle.Fight.MonsterId} {battle.monCfg?.name}; "
            + $"level {hero.level}, life {hero.maxhp}, gold {hero.coin}; {string.Join(", ", deck)}");
    }

    private static void WriteTurn(TextWriter diary, BattleDataCenter battle)
    {
        diary.WriteLine();
        diary.Write($"    {Side(battle.BattleDataPlayer)} against {Side(battle.BattleDataMonster)}:");
    }

    /// <summary>
    /// Only buffs with an icon are listed, as name:layer; without any the brackets stay empty.
    /// </summary>
    private static string Side(BattleData_Role role) =>
        $"{role.heroData.hp} ["
        + string.Join(' ', role.buffs.Where(buff => buff.config.buffIcon.IsHasContent()).Select(buff => $"{buff.config.name}:{buff.layer}"))
        + "]";
}
