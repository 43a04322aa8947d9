namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>A card to give away for a random one: at the wishing well, or in a story.</summary>
public sealed class ExchangePickPrompt : RemovePickPrompt
{
    public ExchangePickPrompt(int changeCardCost, Action<int> picked)
        : base([.. PlayerData.Instance.Hero.cards], picked)
    {
        TitleKey = "SelectCardTitle";
        Price = changeCardCost > 0 ? _ => changeCardCost : null;
    }

    /// <summary>Another card than this one, of a level drawn by weight; 0 when that level has none.</summary>
    public static int Draw(int card, bool isUseSeed)
    {
        var weights = ConfigureManager.Instance.defaultConfig.RandomReplaceCardWeigh.ToIntList('|');
        int level = new List<int> { 0, 1, 2, 3 }.RandMgrPop(weights, popout: true, isUseSeed);
        return CardManager.Instance.GetRandomOrderLvCard(level, [card], canUp: false);
    }

    /// <summary>Without a card to give, none is taken.</summary>
    public static void Swap(int card, int other, bool checkAch)
    {
        if (other != 0)
        {
            CardManager.Instance.DeleteCard(card, isNotify: false, checkAch);
            CardManager.Instance.AddCard(other, isNeedPop: true, null);
            PlayerData.Instance.SaveData();
        }
    }
}
