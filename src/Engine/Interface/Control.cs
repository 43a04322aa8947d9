namespace Dusmere.Engine;

using System.Numerics;

/// <summary>What buttons, toggles and the like have in common: they can be unusable, and give way a little when pressed.</summary>
public abstract class Control : Component, IInterfaceElement, IPointerDown, IPointerUp
{
    private const float PressTime = 0.06f;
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

    /// <summary>Visual that turns grey while the control is unusable.</summary>
    public Visual? Face { get; set; }

    /// <summary>Whether it answers now: switched on, usable itself, and in no group that is not.</summary>
    public bool IsUsable
    {
        get
        {
            for (SceneObject? at = Object; at is not null && interactable && IsOn; at = at.Parent)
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
        if (IsUsable && PressScale != 1)
        {
            restScale ??= Object.LocalScale;
            Object.ScaleTo(restScale.Value * PressScale, PressTime);
        }
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (restScale is { } scale)
        {
            Object.ScaleTo(scale, PressTime);
        }
    }

    protected internal override void OnCreated() => ShowUsable();

    private void ShowUsable()
    {
        if (Face.IsAlive() && isGrey == interactable)
        {
            isGrey = !interactable;
            Face.OwnMaterial.SetNumber(Material.GrayIntensity, interactable ? 0 : 1);
        }
    }
}
