/*
 * Gives steps their shared life cycle and short ways to raise notices. Stages end a step through
 * TrueEnd, which runs End once until Restart clears the flag; subclasses override Start and End.
 */
namespace Dusmere.Guide;

using Dusmere.Game;

public abstract class GuideStepBase : IGuideStep
{
    private bool isOver;

    public bool isEnd() => isOver;

    public void TrueStart(object?[] paras) => Start(paras);

    public void TrueEnd()
    {
        if (!isOver)
        {
            // Set before End runs, so a call to TrueEnd from within End does nothing.
            isOver = true;
            End();
        }
    }

    public void Restart() => isOver = false;

    public virtual void Start(object?[] paras)
    {
    }

    public virtual void End()
    {
    }

    protected static string Text(string textKey) => LocalizationManager.Instance.GetString(textKey);

    protected static void Raise(BaseEvent notice) => EventCenter.instance.Raise(notice);

    protected static void AllowDragging(bool isAllowed) => Raise(new GuideEventNotifyDragCardEnable(isAllowed));

    protected static void HideEsc() => Raise(new GuideControlUIShow(PanelModule.Esc, isShow: false));
}
