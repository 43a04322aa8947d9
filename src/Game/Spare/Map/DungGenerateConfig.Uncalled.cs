namespace Dusmere.Data;

using Dusmere.QellData;

public sealed partial class DungGenerateConfig
{
    public int BlackSmithNum => GetNum(GridType.Anvil);

    public int AttributeShopNum => GetNum(GridType.AttributeShop);

    public int HealthPoolNum => GetNum(GridType.HealthPool);

    public int BandageNum => GetNum(GridType.Bandage);

    /// <summary>Houses in which a story waits.</summary>
    public int RandomBuildNum => GetNum(GridType.RamdomBuild);

    public int WishingWellNum => GetNum(GridType.WishingWell);

    public int artifactShopNum => GetNum(GridType.ArtifactShop);
}
