namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>What is known of the backup; and the second way to keep one, key by key in a store of the device.</summary>
public sealed partial class CloudStoreManager : Singleton<CloudStoreManager>
{
    /// <summary>None on a desktop, which has no such store.</summary>
    public CloudStoreExtern? Interface { get; private set; }

    private static AndroidCloudServiceManager Cloud => AndroidCloudServiceManager.Instance;

    public void Init() => Interface = GameContext.Current.Find<CloudStoreExtern>();

    public bool HasCloudData()
    {
        if (!Cloud.IsLogin())
        {
            Debug.Log("账号未登录");
            return false;
        }

        return Cloud.HasCloudData;
    }

    public string GetCloudTime() => HasCloudData() ? Cloud.CloudDataTime : "";

    public void UploadData()
    {
        PrefKeyCenter.RefreshUploadTime();
        foreach (var key in PrefKeyCenter.ReadAllPrefKey())
        {
            if (key.KeyType == KeyValueType.TypeInt)
            {
                Interface?.SaveByKey(key.KeyName, key.KeyIntValue);
            }
            else
            {
                Interface?.SaveByKey(key.KeyName, key.KeyValue);
            }
        }
    }

    public void DownLoadData()
    {
        var own = PrefKeyCenter.ReadAllPrefKey();
        var fetched = own.ConvertAll(key =>
            key.KeyType == KeyValueType.TypeString && Interface?.ReadByKey(key.KeyName) is { Length: > 0 } text
                ? key with { KeyValue = text }
                : key);

        // A restore ends all saving, so the device's own values are not written back.
        if (!fetched.SequenceEqual(own))
        {
            PrefKeyCenter.RefreshAllPrefKey(fetched);
        }
    }

    public void DeleteByKey(string key) => Interface?.RemoveByKey(key);
}
