/*
 * Gives the main menu two exits: closing itself, or calling WayOut.
 */
namespace Dusmere.Game;

public sealed partial class UIMainMenu
{
    public void ToSelectHero() => Close();

    public void ExitGame() => WayOut.Take();
}
