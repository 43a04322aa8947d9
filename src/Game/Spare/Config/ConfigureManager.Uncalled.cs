/*
 * Answers look-ups in the configuration tables through a few shared helpers: Row goes by key,
 * First by a condition, and Table hands out a whole table. A single row that is missing comes back
 * as null, so callers have to check.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

public sealed partial class ConfigureManager
{
    /// <summary>
    /// An unknown card gives the text "Null" and not a null reference, so the result can be shown
    /// without a check.
    /// </summary>
    public string GetNewCardName(int cardID) => Row(newCardConfig, cardID) is { } card ? card.NameCH() : "Null";

    /// <summary>
    /// The name must match exactly, upper and lower case included.
    /// </summary>
    public MonsterConfig? GetMonster(string monsterName) => First(monsterConfig, row => row.name == monsterName);

    public OrderedDictionary<int, PlayerConfig> GetAllPlayerConfig() => Table(playerConfig);

    /// <summary>
    /// May be null, unlike the tables handed out through Table.
    /// </summary>
    public OrderedDictionary<int, DropClass>? GetDropClassConfig() => Filled(dropClassConfig);

    public Resource? GetResource(int resID) => Row(allPrefabRes, resID, "can not found the resConfig of  id = [{0}] ");

    /// <summary>
    /// The number behind the enum member is the resource's id, so renumbering ResType would lead to
    /// other rows.
    /// </summary>
    public Resource? GetResource(ResType resType) => GetResource((int)resType);

    public OrderedDictionary<int, exploreSecene> GetAllExploreSecene() => Table(allSecenes);

    /// <summary>Completes the table ahead of the first award.</summary>
    public void ProcessStartDropStaffConfig() => BreakConfigLoad<DropStaff>();

    public OrderedDictionary<int, LvUp> GetLevelUpConfig() => Table(LevelUpConfig);

    public CardSpriteConfig? GetCardSprite(int id) => Row(_spriteConfig, id);

    public OrderedDictionary<int, CardSpriteConfig> GetCardSpriteConfig() => Table(_spriteConfig);

    public Score? GetScoreConfigByName(ScoreType type)
    {
        // Rows are matched by the member's name, not its number: renaming a ScoreType member
        // without its row makes the look-up miss.
        string name = type.ToString();
        return First(_clearningScore, row => row.name == name);
    }

    public ShopItem? GetShopItem(int itemId) => Row(_shopItems, itemId);

    public OrderedDictionary<int, ShopItem> GetShopItems() => Table(_shopItems);

    public OrderedDictionary<int, SoundEffectMap> GetSoundEffectMapDic() => Table(_allSoundEffectMaps);

    /// <summary>
    /// The first row in the table's own order, or null when the table is empty.
    /// </summary>
    public Intention? GetAIntention() => Table(_allintentions).Values.FirstOrDefault();

    /// <summary>
    /// Keyed by text, where most look-ups here take a number.
    /// </summary>
    public Function? GetFunction(string nameKey) => Row(_allFunctions, nameKey, "[Function Config] ID:{0} not found!");

    public ActionPassCheckConfig? GetActionPassCheckConfig(string actionName) => Row(_actionPassCheckConfig, actionName);

    public OrderedDictionary<int, ChallengeDrop> GetAllChallengeDrops() => Table(_allChallengeDrops);

    public ExploreSkill? GetExpSkill(int id) => Row(ExploreSkillConfig, id);
}
