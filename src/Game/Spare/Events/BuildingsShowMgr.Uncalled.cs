/*
 * Looks up an award row by id and passes its type and number to the overload that gives it; an
 * unknown id gives nothing.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public sealed partial class BuildingsShowMgr
{
    /// <summary>Gives the award of that row.</summary>
    public void GetStuffEffects(int id)
    {
        if (Tables.GetDropStaffConfig(id) is { } row)
        {
            GetStuffEffects((StaffType)row.type, row.num, null);
        }
    }
}
