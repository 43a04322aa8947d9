namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Keeps at most one of its toggles on; tabs, choices.</summary>
public sealed class ToggleGroup : Component, IInterfaceElement
{
    /// <summary>Whether the one that is on can be switched off by a press.</summary>
    public bool AllowsNone { get; set; }

    internal List<Toggle> Members { get; } = [];

    /// <summary>The toggle that is on, or none.</summary>
    public Toggle? Chosen => Members.Find(static toggle => toggle.Value);

    public void SwitchOthersOff(Toggle chosen)
    {
        foreach (var toggle in Members.ToArray())
        {
            if (toggle != chosen)
            {
                toggle.Value = false;
            }
        }
    }
}
