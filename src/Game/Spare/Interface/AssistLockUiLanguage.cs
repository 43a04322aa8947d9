namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Keeps the text of its object as it is when the language changes.</summary>
public sealed class AssistLockUiLanguage : Component, IInterfaceElement
{
    protected override void OnStarted() => Get<LocalizedText>()?.CloseFontChange();
}
