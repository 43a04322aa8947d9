namespace Dusmere.Game;

/// <summary>Covers the screen while the game waits for an outside service, and keeps the back key from the windows below.</summary>
[TemplatePath("PopWindow/UIForPause")]
public sealed class UIWait : UIPopupTipsWindow
{
    private bool isRegistered;

    public void Register()
    {
        if (!isRegistered)
        {
            isRegistered = true;
            EventCenter.instance.AddListener<UIEventCloseWaitingPop>(CloseThisWindow);
            PopupWindowManager.Instance.closeBackKey = true;
        }
    }

    // The key is freed at once: the next wait may begin before this object is gone.
    public override void OnClosed() => Unregister();

    public override void OnReplaced() => Unregister();

    protected override void OnDestroyed() => Unregister();

    private void Unregister()
    {
        if (isRegistered)
        {
            isRegistered = false;
            EventCenter.instance.RemoveListener<UIEventCloseWaitingPop>(CloseThisWindow);
            PopupWindowManager.Instance.closeBackKey = false;
        }
    }

    private void CloseThisWindow(UIEventCloseWaitingPop e) => Close();
}
