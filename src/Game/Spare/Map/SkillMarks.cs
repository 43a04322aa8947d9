namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Shows the cells that a map skill is aimed at, and takes the click that picks one of them or puts the skill away.</summary>
public sealed class SkillMarks : Component
{
    private readonly List<SceneObject> marks = [];

    public MapGenerator Scene { get; set; } = null!;

    public Template CanDestroyWallIcon { get; set; } = null!;

    public Template CanTeleportIcon { get; set; } = null!;

    protected override void OnStarted() => this.Listen<SkillCellsMarkedEvent>(Show);

    private static IEnumerator<Wait> Aim()
    {
        var pointer = Input.Current.Pointer;
        yield return Wait.Until(() => pointer is { WentDown: true, IsOverInterface: false });
        var cell = pointer.Over?.GetAbove<MapNode>()?.data;

        // Not before the button is up, or the same click would begin a walk.
        yield return Wait.Until(() => !pointer.IsPressed);
        SkillManager.Instance.UseOn(cell);
    }

    private void Show(SkillCellsMarkedEvent marked)
    {
        StopRoutines();
        RemoveNodesIcon();
        foreach (var cell in marked.Cells)
        {
            ChangeNodeBuild(cell);
        }

        if (marks.Count > 0)
        {
            StartRoutine(Aim());
        }
    }

    private void ChangeNodeBuild(GridData cell) =>
        marks.Add((cell.gridType == GridType.Wall ? CanDestroyWallIcon : CanTeleportIcon).Copy(Scene.GetMapNode(cell.x, cell.y).Object));

    private void RemoveNodesIcon()
    {
        marks.ForEach(static mark => mark.Destroy());
        marks.Clear();
    }
}
