namespace Dusmere.Game;

/// <summary>A box over what is shown: the main interface and the windows below stay visible.</summary>
public abstract class Dialog : Window
{
    public override bool IsOverlayMainUI() => true;

    public override bool IsOpaque() => false;
}
