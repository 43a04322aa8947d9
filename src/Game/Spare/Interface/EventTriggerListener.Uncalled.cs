namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public sealed partial class EventTriggerListener
{
    /// <summary>Longest time between press and release that still counts as a click.</summary>
    public float timeClickGlobal { get; set; } = 0.2f;

    /// <summary>Binds a short click on this object and on others, measured together.</summary>
    public void BindClick(Action<SceneObject, PointerEvent> onCustomClick, params ReadOnlySpan<SceneObject?> items)
    {
        float timeDown = 0;
        float timeUp = 0;
        BindOne(this);
        foreach (var item in items)
        {
            if (item.IsAlive())
            {
                BindOne(item.Listener());
            }
        }

        void BindOne(EventTriggerListener listener)
        {
            listener.onDown += (_, _) => timeDown = Time.Now;
            listener.onUp += (_, _) => timeUp = Time.Now;
            listener.onClick += (target, pointer) =>
            {
                if (timeUp - timeDown <= timeClickGlobal)
                {
                    onCustomClick(target, pointer);
                }
            };
        }
    }

    /// <summary>Hands drags on to a list, which this object would otherwise keep from scrolling.</summary>
    public void Bind(ScrollView? scrollRect)
    {
        if (scrollRect is null)
        {
            Debug.LogErrorFormat("bind {0} with ScrollRect(null)", Name);
            return;
        }

        onInitializePotentialDrag += (_, pointer) => scrollRect.OnPotentialDrag(pointer);
        onBeginDrag += (_, pointer) => scrollRect.OnBeginDrag(pointer);
        onDrag += (_, pointer) => scrollRect.OnDrag(pointer);
        onEndDrag += (_, pointer) => scrollRect.OnEndDrag(pointer);
    }
}
