namespace Dusmere.Game;

using Dusmere.Engine;

public static partial class EventTriggerListenerExtensions
{
    /// <summary>Sets a toggle so that its listeners run even when it stands there already.</summary>
    public static void InvokeExcute(this Toggle toggle, bool isOn)
    {
        if (toggle.Value == isOn)
        {
            toggle.Value = !isOn;
        }

        toggle.Value = isOn;
    }
}
