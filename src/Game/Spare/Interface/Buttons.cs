namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A button that also tells when it is pressed and let go.</summary>
public sealed class CustomButton : Button
{
    public Action<bool>? OnPressStateChanged { get; set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnPressStateChanged?.Invoke(true);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        OnPressStateChanged?.Invoke(false);
    }
}

/// <summary>Plays the sounds of a window's buttons, by keys of the sound table.</summary>
public sealed class ButtonSoundEffects : Component, IInterfaceElement
{
    public List<ButtonSE> buttons { get; set; } = [];

    protected override void OnStarted()
    {
        foreach (var entry in buttons)
        {
            string sound = ConfigureManager.Instance.GetSoundEffects(entry.soundKey);
            if (entry.button is null)
            {
                Debug.LogError("no button btn : " + Name);
                continue;
            }

            entry.button.Click.Add(() => AudioManager.Shot(sound));
        }
    }
}

[Authored]
public sealed class ButtonSE
{
    public Button? button { get; set; }

    public string soundKey { get; set; } = "Button";
}

/// <summary>Puts out the light behind a button while it is pressed.</summary>
public sealed class BtnViewSpecial : Component, IInterfaceElement, IPointerDown, IPointerUp
{
    public Image? BackLight { get; set; }

    public void OnPointerDown(PointerEvent pointer) => Light(false);

    public void OnPointerUp(PointerEvent pointer) => Light(true);

    private void Light(bool isOn)
    {
        BackLight?.Enabled = isOn;
    }
}
