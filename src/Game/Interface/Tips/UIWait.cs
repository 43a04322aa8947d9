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

    protected override void OnStarted()
    {
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (isRegistered)
        {
            EventCenter.instance.RemoveListener<UIEventCloseWaitingPop>(CloseThisWindow);
            PopupWindowManager.Instance.closeBackKey = false;
        }
    }

    private void CloseThisWindow(UIEventCloseWaitingPop e) => Close();
}
