/*
 * Tests the component's runtime type against T; a null component gives false.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public static class TweenPathExtern
{
    public static bool IsSameOrSubclassOf<T>(this Component? t) => t is T;
}
