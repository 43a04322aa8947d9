/*
 * Draws the starting deck for flip mode from the weights and card classes in the job's table row.
 * Each round picks a level, then a card of that level, and may advance the card before it is
 * added. Draw returns the ids and leaves the job unchanged; CreateHeroData puts them into the new
 * hero.
 */
namespace Dusmere.Data;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Flip mode deals every hero a deck of chance.</summary>
internal static class FlipModeDeck
{
    private const int CardLevels = 4;
    /// <summary>
    /// Bounds the loop, as a draw may find no card: a deck of 20 gets at most 1000 draws and stays
    /// smaller if they run out.
    /// </summary>
    private const int DrawsPerCard = 50;

    public static List<int> Draw(JobData job)
    {
        var deck = new List<int>();
        if (ConfigureManager.Instance.GetDropClassConfig(job.jobType) is not { } row)
        {
            return deck;
        }

        var levelWeights = row.FlipModeInitialCardWeigh.ToIntList('|');
        if (levelWeights.Count != CardLevels)
        {
            Debug.LogError($"职业:{job.jobType} 的翻转故事初始卡牌等级权重数量不对");
        }

        var settings = ConfigureManager.Instance.defaultConfig;
        var classes = row.FlipModeIntialCardFunc.ToIntList('|');
        int size = settings.FlipModeInitialCardNum;
        int basic = (int)(settings.FlipModeBasicCardWeigh * size);
        // With size 20 and both weights 0.5, basic is 10 and keptPlain is 10 + 5 = 15.
        int keptPlain = basic + (int)(settings.FlipModeNoAfterAdvancedCardWeigh * (size - basic));
        var exhausted = new List<int>();
        int drawsLeft = size * DrawsPerCard;
        // Only a card that was added moves i on, while each draw, even an empty one, uses up
        // drawsLeft.
        for (int i = 0; i < size && drawsLeft > 0; drawsLeft--)
        {
            int level = Enumerable.Range(0, levelWeights.Count).ToList().RandomPop(levelWeights);
            int card = CardManager.TryRandomCardByDropClass(level, classes, i >= basic - 1, exhausted);
            if (card == 0)
            {
                // A level with few cards may have none left; the next draw may fall on another one.
                Debug.Log("对反转初始卡进行数据补正,可忽视上一条报错");
                continue;
            }

            // Once the deck holds keptPlain plain cards, each further card goes through the
            // advance.
            if (deck.Count(IsPlain) >= keptPlain)
            {
                card = CardManager.ExecuteAdvancedCard(card, job);
            }

            deck.Add(card);
            // Copies are counted by the id that went into the deck, after any advance.
            if (deck.Count(held => held == card) >= settings.FlipModeInitialCardRepeatNum)
            {
                exhausted.Add(card);
            }

            i++;
        }

        return deck;
    }

    private static bool IsPlain(int card) =>
        ConfigureManager.Instance.GetNewCard(card) is { } row && !CardExtern.IsCardCanAdvance(row);
}
