namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Keeps the map in play from scene to scene, and hands out what coming to a floor brings.</summary>
public sealed partial class MapDataManager : Singleton<MapDataManager>
{
    public Mapdata? mapData => Run.CurrentMap;

    /// <summary>The hero's latest stay on the map in play; none before it has opened.</summary>
    public Exploration? Visit
    {
        get => field?.Map == mapData ? field : null;
        internal set;
    }

    private static PlayerData Run => PlayerData.Instance;

    public void Init()
    {
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnEndRandom, OnRandomEnd);
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnKillMonsterNumChange, CheckBossSpawn);

        // A story can count as a kill.
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnCloseRandomEvent, CheckBossSpawn);
    }

    /// <summary>The next floor has no map yet, and the stay on the last one is over.</summary>
    public void OnEnterNewLayer() => Visit = null;

    private void OnRandomEnd(DataChangeType type, object[] args)
    {
        MapDataExtern.DestroyRandomEventBuild(mapData, (int)args[0]);
        CheckBossSpawn(type, args);
    }

    private void CheckBossSpawn(DataChangeType type, object[] args) => Visit?.Boss.CheckBossSpawn();
}
