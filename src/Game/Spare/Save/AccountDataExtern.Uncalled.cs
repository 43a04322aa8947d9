/*
 * Reads and changes the gains, card changes and common meteors of the account record it is given.
 * It keeps no state of its own, and a gain without an entry counts as 0.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public static partial class AccountDataExtern
{
    public static int GetBuildAddNum(AccountData data, BuildingType buildType, int layer) =>
        FindGain(data.buildGains, buildType, layer)?.num ?? 0;

    public static void AddBuildNum(AccountData data, BuildingType buildType, int layer, int num) =>
        AddBuildNum(data.buildGains, buildType, layer, num);

    public static int GetRandomAddNum(AccountData data, int layer) =>
        data.MapdataRandomGain.Find(gain => gain.layer == layer)?.num ?? 0;

    public static List<ChangeStartCard> GetChangeStartCardInfo(AccountData data) => data.changeStartCard;

    public static List<ChangeStartCard> GetCardSkin(AccountData data) => data.changeCardSkin;

    public static bool TryUseCommonMeteor(AccountData data, int num)
    {
        // The balance is checked before anything is taken, so a refusal leaves it as it was.
        // Having exactly num is enough.
        if (data.CommonMeteor < num)
        {
            return false;
        }

        UseCommonMeteor(data, num);
        return true;
    }
}
