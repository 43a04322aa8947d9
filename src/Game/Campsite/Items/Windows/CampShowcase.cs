namespace Dusmere.Game;

/// <summary>A window of the camp that shows one thing on a <see cref="Showcase"/> until its button, or anything else, is clicked.</summary>
public abstract class CampShowcase : PopupWindow
{
    protected CampShowcase() => isOpaque = false;

    public Showcase View { get; set; } = null!;

    /// <summary>The player has seen it.</summary>
    public virtual void Dismiss() => Close();
}
