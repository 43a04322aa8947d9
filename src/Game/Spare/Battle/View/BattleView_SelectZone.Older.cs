/*
 * Lets both routine queues go on; without a CoroutineOverlord nothing happens.
 */
namespace Dusmere.Game;

public sealed partial class BattleView_SelectZone
{
    partial void ResumeRoutines() => CoroutineOverlord.All?.ResumeAll();
}
