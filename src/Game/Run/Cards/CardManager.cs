namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>Where the cards of a run come from.</summary>
public sealed partial class CardManager : Singleton<CardManager>
{
    /// <summary>The form that a talent of the job gives the card; the card itself without such a talent.</summary>
    public static int ExecuteAdvancedCard(int cardId, JobData? job) =>
        (job ?? PlayerData.Instance.JobData)?.increment?.advancedCards.Find(card => card.fromId == cardId)?.toId ?? cardId;

    /// <summary>A card of that level from one of the classes, or 0; advanced cards only when asked for.</summary>
    public int GetRandomCardByDropClass(int lv, List<int> dropClass, bool fromAdvancedCard, List<int>? ridList)
    {
        var candidates = (ConfigureManager.Instance.GetAllCard()?.Values ?? Enumerable.Empty<ProtoConfig.NewCard>())
            .Where(card => card.preLvCard == 0 && card.CardLevel == lv
                && (fromAdvancedCard || !CardExtern.IsCardCanAdvance(card))
                && ridList?.Contains(card.id) != true
                && card.belongFunc.ToIntList('|').Exists(dropClass.Contains)
                && CardExtern.IsCanDrop(card, isNeedCheckfloor: false))
            .Select(card => card.id)
            .ToList();
        if (candidates.Count == 0)
        {
            Debug.LogError($"无法随机到等级为{lv},派系为{string.Concat(dropClass.Select(id => id + " "))}的卡");
            return 0;
        }

        return candidates.RandMgrPop(popout: false, isUseSeed: true);
    }
}
