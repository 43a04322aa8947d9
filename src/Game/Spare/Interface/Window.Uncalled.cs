/*
 * Gives windows default answers about closing and login, which subclasses may override.
 */
namespace Dusmere.Game;

public abstract partial class Window
{
    public virtual bool CheckCanClose() => true;

    public virtual bool ExitOnLogin() => true;

    public virtual bool PopupToRootOnLogin() => true;

    public virtual void OnLogin()
    {
    }

    /// <summary>
    /// True leaves the hiding to the manager; false calls this window's own Close.
    /// </summary>
    public void CloseWindow(bool popToRoot)
    {
        if (popToRoot)
        {
            PopupWindowManager.Instance.HidePopupWindow(true);
        }
        else
        {
            Close();
        }
    }
}
