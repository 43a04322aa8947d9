/*
 * Logs each group's AnimInfo in list order, then a line that parts successive dumps.
 */
namespace Dusmere.Game;

public sealed partial class BattleAnimManager
{
    public void LogAnimGroup()
    {
        animDataUnitGroups.ForEach(group => Debug.LogFormat("#AnimInfo#{0}", group.AnimInfo));
        Debug.Log("#AnimInfo#-------------------");
    }
}
