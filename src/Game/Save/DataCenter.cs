namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Keeps save records as Base64 text in the preference store, and knows the mode of the run in play.</summary>
public sealed partial class DataCenter : Singleton<DataCenter>
{
    /// <summary>Never stored: every start of the program begins in normal mode.</summary>
    public GameMode NowGameMode { get; private set; }

    public static string Serialize<T>(T t) where T : class, IMessage
    {
        var writer = new WireWriter();
        t.Write(writer);
        return Convert.ToBase64String(writer.Written);
    }

    /// <exception cref="FormatException">The text is no Base64.</exception>
    /// <exception cref="WireException">The bytes are no such record.</exception>
    public static T Deserize<T>(string content) where T : class, IMessage, new() =>
        Wire.Decode<T>(Convert.FromBase64String(content));

    /// <summary>Subscribes the moments at which the run is saved by itself.</summary>
    public void Init()
    {
        DataChangeType[] savePoints =
        [
            DataChangeType.UpgradeCard, DataChangeType.OnEquipCard, DataChangeType.OnUnEquipCard,
            DataChangeType.PassLayer, DataChangeType.OnHeroLevelUp, DataChangeType.OnCloseRandomEvent,
        ];
        foreach (var savePoint in savePoints)
        {
            DataChangeBroadcast.Instance.Subscribe(savePoint, OnSaveData);
        }

        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnEnterBattle, OnEnterBattle);
    }

    /// <summary>Stores the record under the key. One that cannot be written leaves the key as it was.</summary>
    public void SaveData<T>(string keyword, T? t) where T : class, IMessage
    {
        if (t is null)
        {
            return;
        }

        string text;
        try
        {
            text = Serialize(t);
        }
        catch (Exception error)
        {
            Debug.LogError(error);
            return;
        }

        Preferences.Current.SetString(keyword, text);
        Preferences.Current.SaveSoon();
        Debug.LogFormat("save data:{0}", keyword);
    }

    /// <summary>The record under the key, or none when the store has no such key; fails like <see cref="Deserize"/>.</summary>
    public T? ReadData<T>(string keyword) where T : class, IMessage, new() =>
        HasData(keyword) ? Deserize<T>(Preferences.Current.GetString(keyword)) : null;

    public bool HasData(string keyword) => Preferences.Current.Has(keyword);

    public void DeleteData(string keyWord) => Preferences.Current.Delete(keyWord);

    public void ChangeGameMode(GameMode mode) => NowGameMode = mode;

    public bool IsNorMalMode() => NowGameMode == GameMode.NormalMode;

    public bool IsChanllengeMode() => NowGameMode == GameMode.ChallengeMode;

    public bool IsFlipMode() => NowGameMode == GameMode.FlipMode;

    public string GetModeDes() => NowGameMode.ToString();

    private static void OnSaveData(DataChangeType type, object[] args) => PlayerData.Instance.SaveData();

    // Before a fight that belongs to a grant is before that grant.
    private static void OnEnterBattle(DataChangeType type, object[] args) =>
        JobDataIO.SaveBeforeBattle(RunSave.IsHolding
            ? JobDataIO.ReadJobData((Job_Type)PlayerData.Instance.Job.jobType)
            : PlayerData.Instance.JobData);
}
