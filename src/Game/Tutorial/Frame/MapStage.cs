namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>A stage on the map. It ends when a fight begins.</summary>
public abstract class MapStage : GuideStage
{
    private SceneObject? arrow;

    public override void Init()
    {
        base.Init();
        On<GuideEventFightMonster>(_ => Finish());
    }

    public override void LoadScene() => RunStage.Current.EnterMap(MapEntry.Continued);

    /// <summary>Points at a far cell and unfolds the page up to it. A walk stops at the fog, and a newcomer would not know why.</summary>
    public void LeadTo(GridData cell)
    {
        var visit = MapGenerator.Instance!.Visit;
        MapDataExtern.SetSearchedBetween(visit.Map, visit.Here, cell);
        PointAt(cell);
    }

    /// <summary>Hangs the arrow over the cell that the hero should go to next; none takes it away.</summary>
    public void PointAt(GridData? cell)
    {
        arrow.OrNone()?.Destroy();
        arrow = cell is null
            ? null
            : Templates.Current.Find("SceneAssets/Guide/GuideArrow")?.Make("GuideArrow", GuideCells.NodeOf(cell).Object);
    }
}
