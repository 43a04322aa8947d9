/*
 * Answers false to PopupToRootOnLogin, where Window's default is true.
 */
namespace Dusmere.Game;

public sealed partial class UIPopupOneButtonDialog
{
    public override bool PopupToRootOnLogin() => false;
}
