namespace Dusmere.Engine;

using System.Numerics;

/// <summary>What buttons, toggles and the like have in common: they can be unusable, and give way a little when pressed.</summary>
public abstract class Control : Component, IInterfaceElement, IClickable, IPointerDown, IPointerUp
{
    private const float PressTime = 0.06f;
    private const string PressTween = "Press";
    private Vector3? restScale;
    private bool interactable = true;
    private bool isGrey;

    /// <summary>Whether it answers; it stays visible either way.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            ShowUsable();
        }
    }

    /// <summary>Size while pressed, as a part of its own; 1 keeps it still.</summary>
    public float PressScale { get; set; } = 1;

    /// <summary>Whether it grows a little under the pointer.</summary>
    public bool Lifts { get; set; } = true;

    public virtual CursorShape Cursor => CursorShape.Hand;

    bool IClickable.CanBeClicked => IsUsable;

    /// <summary>Visual that turns grey while the control is unusable.</summary>
    public Visual? Face { get; set; }

    /// <summary>Whether it answers now: switched on, usable itself, and in no group that is not.</summary>
    public bool IsUsable
    {
        get
        {
            for (var at = Object; at is not null && interactable && IsOn; at = at.Parent)
            {
                if (at.Get<AlphaGroup>() is { IsOn: true, IsUsable: false })
                {
                    return false;
                }
            }

            return interactable && IsOn;
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        // While something else moves it (a window that opens), its size of now is not the one to come back to.
        if (IsUsable && PressScale != 1 && (restScale is not null || !Object.IsTweening()))
        {
            restScale ??= Object.LocalScale;
            GiveWay(restScale.Value * PressScale);
        }
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (restScale is { } scale)
        {
            GiveWay(scale).OnComplete(() => restScale = null);
        }
    }

    protected internal override void OnCreated() => ShowUsable();

    protected internal override void OnDisabled()
    {
        if (restScale is { } scale)
        {
            Object.StopTweens(PressTween);
            Object.LocalScale = scale;
            restScale = null;
        }
    }

    private Tween GiveWay(Vector3 scale)
    {
        Object.StopTweens(PressTween);
        return Object.ScaleTo(scale, PressTime).SetId(PressTween);
    }

    private void ShowUsable()
    {
        if (Face.IsAlive() && isGrey == interactable)
        {
            isGrey = !interactable;
            Face.OwnMaterial.SetNumber(Material.GrayIntensity, interactable ? 0 : 1);
        }
    }
}
