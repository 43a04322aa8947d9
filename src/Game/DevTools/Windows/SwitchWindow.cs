namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A sheet whose rows are written in code.</summary>
public abstract class SwitchWindow : PopupWindow, IDeveloperWindow
{
    protected SwitchWindow() => isOpaque = false;

    public SwitchRow togglePrefab { get; set; } = null!;

    /// <summary>Where the next row goes.</summary>
    public SceneObject group { get; set; } = null!;

    protected static PopupWindowManager Windows => PopupWindowManager.Instance;

    /// <summary>A row that is off. With <paramref name="isAutoFalse"/> it goes off again after every tap.</summary>
    public SwitchRow AddToggleValue(string info, Action<bool> call, bool isAutoFalse = false)
    {
        var row = togglePrefab.CopyTo(group, info);
        row.Changed.Add(call);
        if (isAutoFalse)
        {
            row.SpringBack();
        }

        return row;
    }

    /// <summary>A switch that begins as its setting stands; nothing is told of that.</summary>
    public SwitchRow AddToggle(string info, Action<bool> onToggle, bool valueDefault)
    {
        var row = AddToggleValue(OrEmpty(info), onToggle);
        row.SetSilently(valueDefault);
        return row;
    }

    protected static string OrEmpty(string info) => string.IsNullOrWhiteSpace(info) ? "Empty" : info;

    protected static Action<bool> WhenOn(Action action) => isOn => (isOn ? action : null)?.Invoke();

    protected SwitchRow AddButton(string info, Action action, string? message = null) =>
        AddToggleValue(info, WhenOn(message is null ? action : action + (() => Windows.ShowTipStr(message))), isAutoFalse: true);

    protected void AddHeading(string info) => togglePrefab.CopyTo(group, info).BecomeHeading();
}
