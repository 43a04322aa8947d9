/*
 * Reduces a play's result to yes or no: any value but `Success` refuses.
 */
namespace Dusmere.Game;

public static class PlayFailResultExtern
{
    public static bool IsCanPlay(this PlayResult result) => result == PlayResult.Success;
}
