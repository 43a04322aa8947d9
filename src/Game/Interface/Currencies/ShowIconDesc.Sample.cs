/*
 * Shows the common meteor's slip at the minimum corner of the window's own rect.
 */
namespace Dusmere.Game;

using System.Numerics;

internal sealed class ShowIconDescSample : WindowSample<ShowIconDesc>
{
    protected override void Fill(ShowIconDesc window) =>
        window.SetType(CurrencyType.CommonMeteor, window.Object.ToWorld(new Vector3(window.Object.Rect!.Min, 0)));
}
