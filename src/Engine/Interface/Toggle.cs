/*
 * Holds an on/off value and shows it by activating one of two marks. Presses and code both go
 * through Value, which updates the marks, has the group switch the others off and only then tells
 * its own listeners. The group's member list is kept up to date by the Group setter and by
 * destruction.
 */
namespace Dusmere.Engine;

/// <summary>A switch. Its listeners hear only of real changes, whoever makes them.</summary>
public class Toggle : Control, IPointerClick
{
    private bool isOn;
    private ToggleGroup? group;

    /// <summary>Of the toggles in a group only one is on.</summary>
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group?.Members.Remove(this);
            group = value;
            group?.Members.Add(this);
            // A toggle that joins while on wins over the one that was on before.
            if (isOn)
            {
                group?.SwitchOthersOff(this);
            }
        }
    }

    /// <summary>Shown while on.</summary>
    public SceneObject? OnMark { get; set; }

    /// <summary>Shown while off.</summary>
    public SceneObject? OffMark { get; set; }

    public bool Value
    {
        get => isOn;
        set
        {
            // The others are switched off through this same setter; with false it doesn't call the
            // group again, so the chain ends there.
            if (isOn != value)
            {
                isOn = value;
                ShowMarks();
                if (value)
                {
                    group.OrNone()?.SwitchOthersOff(this);
                }

                Changed.Invoke(value);
            }
        }
    }

    public EventList<bool> Changed { get; } = new();

    /// <summary>Sets the value without telling anybody.</summary>
    public void SetSilently(bool value)
    {
        // The group isn't asked either, so the caller must keep to one toggle on.
        isOn = value;
        ShowMarks();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsUsable && !(isOn && group.OrNone() is { AllowsNone: false }))
        {
            Value = !isOn;
        }
    }

    protected internal override void OnCreated()
    {
        base.OnCreated();
        ShowMarks();
    }

    protected internal override void OnDestroyed() => group?.Members.Remove(this);

    private void ShowMarks()
    {
        if (OnMark.IsAlive())
        {
            OnMark.SetActive(isOn);
        }

        if (OffMark.IsAlive())
        {
            OffMark.SetActive(!isOn);
        }
    }
}
