/*
 * Finds a task's reward picture by its row's folder and icon names; may give null.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

public static partial class TaskExtern
{
    public static Sprite? GetIcon(this DailyTask row) => RunIcons.Find(row.rewadIconFolder!, row.rewardIconNames);
}
