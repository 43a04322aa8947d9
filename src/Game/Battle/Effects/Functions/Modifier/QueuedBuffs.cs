namespace Dusmere.Game;

using System;

/// <summary>Changes the buffs that anybody gives or takes in this round.</summary>
internal static class QueuedBuffs
{
    public static void Change(StrikesFlowManager flow, int buffId, Func<int, int> change)
    {
        foreach (var command in flow.GetCommondsByType<StrikeCommandRoleAddBuff>())
        {
            if (command.GetBuffChangedID == buffId)
            {
                command.SetBuffValue(buffId, change(command.GetBuffChangedLayer));
            }
        }
    }
}
