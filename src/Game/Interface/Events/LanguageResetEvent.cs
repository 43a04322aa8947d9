namespace Dusmere.Events;

using Dusmere.Game;

/// <summary>The player has chosen another language: every text reads its key again.</summary>
public sealed class LanguageResetEvent : BaseEvent;
