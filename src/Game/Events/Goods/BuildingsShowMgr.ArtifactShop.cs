/*
 * Stocks the artifact shop and prices its goods. RandomArtifactShopDataNew goes through the job's
 * shopFunc list, draws a rune or a piece of equipment for each entry, and ends with the meteors.
 * Runes drawn so far are passed to each draw to prevent repeats, while the floor's list of shown
 * runes carries over between calls. GetPrice later finds the cost from the offer's kind and id.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class BuildingsShowMgr
{
    private const int TaleChapterId = 1;

    private static bool IsChallengeFirstFloor => DataCenter.Instance.IsChanllengeMode() && Floor == 1;

    /// <summary>
    /// Falls back to an empty difficulty, so that the meteor lookups always receive an object.
    /// </summary>
    private static GameDiffCulty Difficulty => DiffCultyManager.Instance.GetGameDifficulty(Hero.difficulty) ?? new GameDiffCulty();

    private static int ChapterId => DataCenter.Instance.NowGameMode switch
    {
        GameMode.ChallengeMode => Settings.ChallengeModeChapterId,
        GameMode.FlipMode => Settings.FlipModeChapterId,
        _ => TaleChapterId,
    };

    private static DropLoot ShopLoot => Floor switch
    {
        1 => IsChallengeFirstFloor ? DropLoot.ChallengeBuildDungeon : DropLoot.ShopOne,
        2 => DropLoot.ShopTwo,
        3 => DropLoot.ShopThree,
        4 => DropLoot.shopFour,
        _ => DropLoot.OriginalLv,
    };

    /// <summary>The artifact shop's offers: runes, and last the floor's stock of meteors.</summary>
    public List<ShopData> RandomArtifactShopDataNew()
    {
        // A job without a row gets no offers at all, not even meteors.
        if (Tables.GetDropClassConfig(Hero.job) is not { } row)
        {
            return [];
        }

        var runes = new List<int>();
        foreach (int function in row.shopFunc.ToIntList('|'))
        {
            // The limit counts all runes shown on this floor, not just those of this shop, and is
            // tested before each draw. With a limit of 3 and 3 already shown, no rune is drawn,
            // but meteors can still follow.
            if (IsChallengeFirstFloor && RuneManager.Instance.ThisLevelShowedRunes.Count >= Settings.ChallengeModeRuneNumCount)
            {
                break;
            }

            int rune = (cardFunction)function switch
            {
                cardFunction.Rune => DrawRune(ShopLoot, runes),
                cardFunction.Equip => DrawEquipment(runes),
                _ => 0,
            };
            // 0 means that nothing was drawn; the entry is dropped and the shop has one offer
            // fewer.
            if (rune != 0)
            {
                runes.Add(rune);
            }
        }

        // Equipment is offered as a rune too, so GetPrice looks both up in the rune table.
        var offers = runes.ConvertAll(rune => Offer(cardFunction.Rune, rune));
        // For meteors the id holds the amount: a stock of 5 is one offer with ShopID 5.
        if (DifficultyExtern.GetDiffMeteorNum(Difficulty, Floor, ChapterId) is var stock and > 0)
        {
            offers.Add(Offer(cardFunction.Meteor, stock));
        }

        return offers;
    }

    /// <summary>What an offer costs; none when the tables do not know the goods.</summary>
    public int? GetPrice(ShopData offer) => (cardFunction)offer.func switch
    {
        cardFunction.Card => Tables.GetNewCard(offer.ShopID)?.cost,
        cardFunction.Rune => Tables.GetRune(offer.ShopID)?.shopCost,
        cardFunction.Meteor when offer.ShopID > 0 => DifficultyExtern.GetDiffMeteorPrice(Difficulty, Floor, ChapterId),
        _ => null,
    };

    /// <summary>A rune of the job's tree that the hero neither has nor has seen on this floor, or 0.</summary>
    private static int DrawEquipment(List<int> except)
    {
        // Runs before the list is fetched, so that the draw sees the shown runes as this check
        // leaves them.
        RuneManager.Instance.CheckThisFloorRuneData();
        var shown = RuneManager.Instance.ThisLevelShowedRunes;
        int rune = Run.GetPreviewTalentLv2().Except(shown).Except(HeroExtern.GetAllEquip(Hero)).Except(except).ToList().RandomPop();
        if (rune != 0)
        {
            // Counts towards the first-floor limit and keeps later draws on this floor from
            // repeating the rune.
            shown.Add(rune);
        }

        return rune;
    }
}
