namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Tells a hero, once on this device, what is his own.</summary>
public abstract class JobTipPanel : Component, IInterfaceElement
{
    protected static NewbieGuideManager Flags => NewbieGuideManager.Instance;

    protected abstract bool IsShown { get; set; }

    protected abstract (string Title, string Content) Keys { get; }

    /// <summary>Most tips come at once.</summary>
    public virtual void Init()
    {
        Object.SetActive(false);
        ShowOnce();
    }

    protected void ShowOnce()
    {
        if (!IsShown)
        {
            IsShown = true;
            NewbieTip.ShowIn(Object, Keys.Title, Keys.Content);
        }
    }
}
