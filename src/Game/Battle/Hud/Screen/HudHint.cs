namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Explains its object on a slip of paper while the pointer rests on it.</summary>
public sealed class HudHint : Component, IInterfaceElement, IPointerEnter, IPointerExit
{
    private UIBuffDesc? open;

    public string TitleKey { get; set; } = "";

    public string TextKey { get; set; } = "";

    /// <summary>For a text that changes during the battle; it takes the place of the key's.</summary>
    [NotAuthored]
    public Func<string>? Describe { get; set; }

    /// <summary>Shown on the slip, for a thing that is too small to be recognised.</summary>
    [NotAuthored]
    public Sprite? Picture { get; set; }

    /// <summary>The player's hand is on a card, or a choice holds the battle and he hasn't put it aside to look.</summary>
    public static bool IsPlayerBusy =>
        BattleView_CardEvent.IsInDragging || (BattleView_SelectLogic.IsInStopLogic && !UISelectPanel.isLookBattle);

    public void OnPointerEnter(PointerEvent pointer)
    {
        // The hero's board may be what a choice rests on: there it lies in the light, and answers.
        if (!IsPlayerBusy || (!BattleView_CardEvent.IsInDragging && Object.GetAbove<JobFeatureBoard>() is not null))
        {
            ShowDescription();
        }
    }

    public void OnPointerExit(PointerEvent pointer) => CloseDescription();

    public void ShowDescription()
    {
        if ((Describe?.Invoke() ?? Text(TextKey)) is not { Length: > 0 } text)
        {
            return;
        }

        // A window has a slip of its own, since the HUD's lies under it.
        open = Object.GetAbove<Window>()?.Object.GetBelow<UIBuffDesc>(includeHidden: true) ?? BuffInUI.Instance?.DescPanel;
        open?.Show(Text(TitleKey), text, this, Picture);
    }

    public void CloseDescription()
    {
        open.OrNone()?.Hide(this);
        open = null;
    }

    protected override void OnDisabled() => CloseDescription();

    private static string Text(string key) => key.Length == 0 ? "" : LocalizationManager.Instance.GetString(key);
}
