namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

public sealed partial class BuildingsShowMgr
{
    /// <summary>Gives an award; <paramref name="afterSelect"/> runs once the player has chosen or seen what it asks for.</summary>
    public void GetStuffEffects(StaffType type, int value, Action? afterSelect) => DropStaffExtern.Apply(type, value, afterSelect);
}
