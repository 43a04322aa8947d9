namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Opens star boxes.</summary>
public static class StarBoxManager
{
    /// <summary>Draws a box's item, grants it and saves. Only then the screen hears of it, so closing its window early loses nothing.</summary>
    public static void CreateStarBox(int m_BoxType)
    {
        var account = AccountDataManager.Instance;
        int id = StarBoxLogicManager.Instance.GetNewBoxID(m_BoxType, StarBoxLogicManager.NormalLevel, KeyType.NormalKey);
        if (ConfigureManager.Instance.GetItems().GetValueOrDefault(id) is not { } item)
        {
            Debug.LogErrorFormat("can not found the item [{0}]", id);
            return;
        }

        account.AddItem(id);
        account.AccountData.boxGetItemHistory.Add(id);
        account.SaveAccountData();
        EventCenter.instance.Raise(new UIEventOpenStarBox(m_BoxType, item));
    }
}
