/*
 * Supplies the steps of Stage1, which point in turn at the hero, a cell and a monster before the
 * fight. FirstExplore moves on by itself once its tween is done; GuideMove and FirstMonster wait
 * for events that Stage1 listens for.
 */
namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Guide.UI;

public sealed class FirstExplore : WindowStep<GuideRoleTip>
{
    protected override void Fill(GuideRoleTip window, object? argument)
    {
        window.SetTip(Text("Guide11"));
        window.SetTrackTarget(MapGenerator.Instance!.playerAgent.Object);
        // NextStep hangs on the tween's end and not on the click, so the closing animation has run
        // out before the next step starts.
        window.TweenClose.Completed.Add(GuideManager.Instance.NextStep);
        window.SetNext(() =>
        {
            Debug.Log("#GD#0");
            window.TweenClose.Play();
        });
    }
}

/// <summary>The bushes before the hero fold away, and he is to walk to the cell behind them.</summary>
public sealed class GuideMove(Stage1 stage) : WindowStep<GuideTipMove>
{
    /// <summary>
    /// Does not call base.End: the window is taken over with Release so that it can fold away, and
    /// the hero is stopped where he is.
    /// </summary>
    public override void End()
    {
        Debug.Log("#Guide# GuideMove StopPlayerMove");
        MapGenerator.Instance!.playerAgent.StopMoveCoroutine();
        stage.PointAt(null);
        Release()?.FoldAway();
    }

    protected override void Fill(GuideTipMove window, object? argument)
    {
        foreach (var bush in GuideCells.Bushes)
        {
            bush.isSearched = 1;
            MapDataExtern.SetEmpty(bush);
        }

        window.SetTip(Text("Guide13"));
        window.SetTrackTarget(GuideCells.NodeOf(GuideCells.FirstGoal).Object);
        stage.PointAt(GuideCells.FirstGoal);
    }
}

public sealed class FirstMonster : WindowStep<GuideTipMonster>
{
    protected override void Fill(GuideTipMonster window, object? argument)
    {
        // The node that Stage1 took from GuideShowMonster; it must be a SceneObject and carry a
        // MapNode, or the click below fails.
        var node = (SceneObject)argument!;
        window.SetTip(Text("Guide12"));
        window.SetTrackTarget(node);
        window.SetNext(() =>
        {
            Debug.Log("#GD#1");
            window.Close();
            Raise(new UIEventShowTargetHead(node.Get<MapNode>()!.data));
        });
    }
}

public sealed class GuideFight : PressStep<GuideTipBattle>;
