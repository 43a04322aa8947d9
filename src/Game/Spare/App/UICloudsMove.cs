namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A plain way onto the map: two sheets of cloud, which stay shut until the map says that it is built.</summary>
public sealed class UICloudsMove : Component
{
    private FadeInScene? clouds;

    public void CloseClouds(string changeSceneName)
    {
        Object.KeepAcrossScenes();
        this.Listen(DataChangeType.OnExploreLoaded, Open);
        PopupWindowManager.Instance.showPopupWindow<UIEmptyWin>();
        clouds = FadeInScene.ShowCloud(() => LevelManager.Instance.LoadExploreScene(changeSceneName));
    }

    private void Open(DataChangeType type, object[] paras)
    {
        clouds?.OpenCloud(null);
        Object.Destroy();
    }
}
