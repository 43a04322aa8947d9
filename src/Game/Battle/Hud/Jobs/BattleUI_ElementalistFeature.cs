namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The elementalist's palette: the elements gathered on the way. They belong to the run, and no card changes them.</summary>
public sealed class BattleUI_ElementalistFeature : JobFeatureBoard
{
    public Label TextFire { get; set; } = null!;

    public Label TextIce { get; set; } = null!;

    public Label TextElectrical { get; set; } = null!;

    public Label TextDark { get; set; } = null!;

    public override Job_Type Job => Job_Type.Elementalist;

    public override void Refresh(BattleDataCenter battle)
    {
        var held = PlayerData.Instance.heroData?.ElementsNum ?? new Elements();
        TextFire.Tell($"{held.Fire}");
        TextIce.Tell($"{held.Ice}");
        TextElectrical.Tell($"{held.Electrical}");
        TextDark.Tell($"{held.Dark}");
    }
}
