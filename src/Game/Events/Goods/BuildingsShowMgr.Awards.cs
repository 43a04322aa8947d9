namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

public sealed partial class BuildingsShowMgr
{
    /// <summary>Gives an award; <paramref name="afterSelect"/> runs once the player has chosen or seen what it asks for.</summary>
    public void GetStuffEffects(StaffType type, int value, Action? afterSelect) => DropStaffExtern.Apply(type, value, afterSelect);

    /// <summary>Gives the award of that row.</summary>
    public void GetStuffEffects(int id)
    {
        if (Tables.GetDropStaffConfig(id) is { } row)
        {
            GetStuffEffects((StaffType)row.type, row.num, null);
        }
    }
}
