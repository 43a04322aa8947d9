namespace Dusmere.Game;

/// <summary>Tells of star dust just gained.</summary>
[TemplatePath("StarShop/GetStarDustPanle")]
public sealed class GetStarDustPanle : CampShowcase
{
    public void setGetStarDust(int star_num) => View.Show(RunIcons.Find("ShopItemImages", "item_glitter_100"), star_num.ToDustStr());
}
