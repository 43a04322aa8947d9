/*
 * Takes the price of a talent straight from the MeteorCost of its config row.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static partial class TalentExtern
{
    public static int GetCost(TalentConfig config) => config.MeteorCost;
}
