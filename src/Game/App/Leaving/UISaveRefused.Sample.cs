/*
 * Shows the dialog for a refused save with the reason WriteForbidden, without a real save having
 * to fail.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

internal sealed class UISaveRefusedSample : WindowSample<UISaveRefused>
{
    public override string WayOut => "BtnStay";

    protected override void Fill(UISaveRefused window) => window.Tell(StoreProblem.WriteForbidden);
}
