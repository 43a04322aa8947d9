namespace Dusmere.Game;

using Dusmere.QellData;

public static partial class HeroExtern
{
    public static int GetPsionicNum(HeroData hero) => hero.psionicNum;

    public static int GetGoldNum(HeroData hero) => hero.coin;
}
