namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Opens star boxes.</summary>
public static class StarBoxManager
{
    /// <summary>
    /// Draws a box's item, grants it and saves. Only then the screen hears of it, so closing its window early loses nothing.
    /// </summary>
    public static void CreateStarBox(int m_BoxType)
    {
        int id = StarBoxLogicManager.Instance.GetNewBoxID(m_BoxType, StarBoxLogicManager.NormalLevel, KeyType.NormalKey);
        if (ConfigureManager.Instance.GetItems().GetValueOrDefault(id) is not { } item)
        {
            Debug.LogErrorFormat("can not found the item [{0}]", id);
            return;
        }

        SaveResult(id);
        EventCenter.instance.Raise(new UIEventOpenStarBox(m_BoxType, item));
    }

    /// <summary>Gives an item as one out of a box, and saves.</summary>
    internal static void SaveResult(int id)
    {
        var account = AccountDataManager.Instance;
        account.AddItem(id);
        account.AccountData.boxGetItemHistory.Add(id);
        account.SaveAccountData();
    }
}
