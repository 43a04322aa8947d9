/*
 * Answers false to ExitOnLogin, where Window's default is true.
 */
namespace Dusmere.Game;

public partial class UIPopupTipsWindow
{
    public override bool ExitOnLogin() => false;
}
