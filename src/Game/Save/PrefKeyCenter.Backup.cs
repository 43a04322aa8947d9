namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a backup carries from one device to another.</summary>
public static partial class PrefKeyCenter
{
    private const string AbsentText = " ";
    private const string AbsentNumberAsText = "-1";

    /// <summary>Every key that a backup carries, in its fixed order, with the value it has now.</summary>
    public static List<PrefKeyInfo> ReadAllPrefKey()
    {
        var runKeys = ConfigureManager.Instance.GetAllJob().Values.Select(job => JobDataIO.JobKey((Job_Type)job.id));
        var slots = new[] { KeyChallengePre, KeyFlipPre }.Concat(runKeys)
            .SelectMany(key => new[] { key, key + KeyMapStart, key + KeyBeforeBattle });
        return
        [
            .. Texts([KeyLastUploadTime, KeyAccount]),
            .. Texts(slots),
            .. Texts([KeyVkrCheckAchRepeat]),
            .. Numbers([KeyPavCompensateDarkMeteor2, KeyPavCompensateFor14loadingBug, KeyPavGiveStartMeteor]),
            .. Texts([KeyDeckTest, KEY2SAVE]),
            .. Numbers(TipKeys),
            .. Numbers([KeyCompensateForFirstNecromancer, KeyDayOnLineTime]),
        ];
    }

    public static PrefKeyInfo GetKeyInfo(string keyName, KeyValueType type) => type == KeyValueType.TypeString
        ? new(keyName, type, Preferences.Current.GetString(keyName, AbsentText))
        : new(keyName, type, Preferences.Current.GetString(keyName, AbsentNumberAsText), Preferences.Current.GetInt(keyName));

    /// <summary>
    /// Writes a list back, all of it or nothing: false when a record in it is damaged or the disk refuses. An empty text leaves
    /// its key alone. What the running game holds is out of date afterwards, so nothing more is stored until it has ended.
    /// </summary>
    public static bool RefreshAllPrefKey(IReadOnlyCollection<PrefKeyInfo> dataList)
    {
        if (!IsSound(dataList))
        {
            return false;
        }

        var store = Preferences.Current;
        var before = new MemoryPreferenceStore();
        before.ReplaceAll(store);
        store.SetInt(KeyDayOnLineTime, 0);
        DayLedger.Clear();
        foreach (var info in dataList)
        {
            if (info.KeyType == KeyValueType.TypeInt)
            {
                store.SetInt(info.KeyName, info.KeyIntValue);
            }
            else if (!string.IsNullOrEmpty(info.KeyValue))
            {
                store.SetString(info.KeyName, info.KeyValue);
            }
        }

        if (!store.Save())
        {
            store.ReplaceAll(before);
            return false;
        }

        Preferences.Detach();
        return true;
    }

    /// <summary>Whether the account and every run of a list can be read.</summary>
    public static bool IsSound(IEnumerable<PrefKeyInfo> dataList)
    {
        if (dataList.FirstOrDefault(IsDamaged) is { } damaged)
        {
            Debug.LogErrorFormat("The backup's record {0} cannot be read.", damaged.KeyName);
            return false;
        }

        return true;
    }

    /// <summary>Notes the network's time as that of the last upload; false when there is none.</summary>
    public static bool RefreshUploadTime()
    {
        string time = NetworkTimeManager.Instance.GetNetDateTime();
        if (time.Length == 0)
        {
            return false;
        }

        Preferences.Current.SetString(KeyLastUploadTime, time);
        Debug.LogFormat("开始上传，当前时间{0}", time);
        return true;
    }

    private static bool IsDamaged(PrefKeyInfo info) => info.KeyName == KeyAccount
        ? IsDamaged<AccountData>(info)
        : info.KeyName.StartsWith(KeyRolePre, StringComparison.Ordinal)
            && IsDamaged<JobData>(info, run => !BelongsUnder(info.KeyName, run));

    /// <summary>The slots of the two modes take any hero, all others their own.</summary>
    private static bool BelongsUnder(string key, JobData run) =>
        new[] { KeyChallengePre, KeyFlipPre, JobDataIO.JobKey((Job_Type)run.jobType) }
            .Any(slot => key.StartsWith(slot, StringComparison.Ordinal));

    private static bool IsDamaged<T>(PrefKeyInfo info, Func<T, bool>? isMisplaced = null) where T : class, IMessage, new() =>
        info.KeyType != KeyValueType.TypeString
        || (!string.IsNullOrEmpty(info.KeyValue)
            && (DataCenter.FindDamage(info.KeyValue, out T? record) is not null
                || (record is not null && isMisplaced?.Invoke(record) == true)));

    private static IEnumerable<PrefKeyInfo> Texts(IEnumerable<string> keys) => keys.Select(key => GetKeyInfo(key, KeyValueType.TypeString));

    private static IEnumerable<PrefKeyInfo> Numbers(IEnumerable<string> keys) => keys.Select(key => GetKeyInfo(key, KeyValueType.TypeInt));
}
