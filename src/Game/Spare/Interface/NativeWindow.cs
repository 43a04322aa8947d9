namespace Dusmere.Game;

/// <summary>Stands on the stack for a box that the system draws: it hides nothing.</summary>
public abstract class NativeWindow : Dialog;
