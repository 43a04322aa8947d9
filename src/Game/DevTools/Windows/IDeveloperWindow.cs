namespace Dusmere.Game;

/// <summary>Marks a window that <c>--window</c> only opens when the developer tools are on.</summary>
public interface IDeveloperWindow;
