namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The title and the words of a one-time tip.</summary>
public sealed class NewbieTip : Component, IInterfaceElement
{
    /// <summary>Seconds for which a new tip takes no click.</summary>
    public const float timeOfWait = 1;

    public LocalizedText? TextTitle { get; set; }

    public LocalizedText? TextContent { get; set; }

    /// <summary>Shows an object with the tip in it. Once it can have been read, a click on it hides it again.</summary>
    public static void ShowIn(SceneObject holder, string titleKey, string textKey, Action? onDismissed = null)
    {
        holder.SetActive(true);
        holder.GetBelow<NewbieTip>(includeHidden: true)?.Show(titleKey, textKey);
        Tweens.Delay(timeOfWait, () => holder.Listener().onClick += (_, _) =>
        {
            Input.Current.Pointer.SpendClick();
            holder.SetActive(false);
            onDismissed?.Invoke();
        }).SetTarget(holder);
    }

    public void Show(string keyTitle, string keyContent)
    {
        Object.SetActive(true);
        TextTitle?.SetTextByKey(keyTitle);
        TextContent?.SetTextByKey(keyContent);
    }

    protected override void OnCreated() => Object.SetActive(false);
}
