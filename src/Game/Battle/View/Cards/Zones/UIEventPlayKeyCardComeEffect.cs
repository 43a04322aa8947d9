namespace Dusmere.Game;

/// <summary>One more key card has arrived where they are fused.</summary>
public sealed class UIEventPlayKeyCardComeEffect : BaseEvent;
