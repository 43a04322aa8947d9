namespace Dusmere.Game;

using Dusmere.QellData;

public static partial class HeroExtern
{
    public static int GetPsionicNum(HeroData hero) => hero.psionicNum;

    public static int GetGoldNum(HeroData hero) => hero.coin;

    /// <summary>The hero wears a follower from this rune's group.</summary>
    public static bool HasItsEquipLv2(HeroData hero, int id) => Run.GetPreviewTalentLv2(id).Exists(GetAllEquipOrderLv(hero, 2).Contains);
}
