namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>What the notice window says of this version, and what reading it brings.</summary>
public static class VersionNotice
{
    private static readonly string[] HeadKeys = ["DescNotice", "DescIncrement", "DescProve", "DescFix"];

    /// <summary>A text for each tab: the server's when it has any for this version, else the game's own.</summary>
    public static string[] GetTexts()
    {
        var texts = LocalizationManager.Instance;
        string suffix = texts.userLanguage == SystemLanguage.ChineseTraditional ? "(TR)" : "(CN)";
        var current = JsonDataManager.Instance.noticeList.FindAll(static notice => notice.CurVersion == Device.Current.Version);
        return Array.ConvertAll(HeadKeys, key => current.Count == 0
            ? texts.GetString(key)
            : current.FindLast(notice => notice.HeadKey.Contains(key + suffix, StringComparison.Ordinal))?.Desc ?? "");
    }

    /// <summary>One key, once for an account.</summary>
    public static void TakeReward()
    {
        var accounts = AccountDataManager.Instance;
        if (accounts.AccountData.HasGetNoticReward166 == 0)
        {
            accounts.AccountData.HasGetNoticReward166 = 1;
            accounts.AddKey(1);
            accounts.SaveAccountData();
        }
    }
}
