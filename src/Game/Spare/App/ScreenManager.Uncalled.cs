/*
 * Repeats the screen's reference size as constants of the manager.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class ScreenManager
{
    public const float UICanvas_Width = Screen.ReferenceWidth;
    public const float UICanvas_Height = Screen.ReferenceHeight;
}
