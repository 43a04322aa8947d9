namespace Dusmere.Game;

/// <summary>The store's forum and its update page. A desktop has no store app, so both open in the browser.</summary>
public sealed class CommunitySdkManager : Singleton<CommunitySdkManager>
{
    public bool isInstalled() => false;

    public void OpenForum() => StorePageEx.Open(static id => $"/forum?app_id={id}");

    public void GoUpdate() => StorePageEx.Open(static id => $"/app?app_id={id}&source=outer|update");
}
