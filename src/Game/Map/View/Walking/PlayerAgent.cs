namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>The hero on the map. He hops from cell to cell, and tells the rules of each one that he reaches.</summary>
public sealed class PlayerAgent : Component, IFrameHook
{
    /// <summary>Cells a second.</summary>
    private const float PlayerMoveSpeed = 5;

    private const float normalScale = 0.7f;
    private const float hideScale = 0.1f;
    private const float hideTime = 0.2f;
    private const float LossTime = 1.4f;

    private readonly Queue<GridData> way = new();
    private MapGenerator scene = null!;
    private Figure figure = null!;
    private Animator animator = null!;
    private MapNode? monster;
    private GridData? nextTarget;
    private bool isHidden;

    /// <summary>Holds the figure, and shrinks when he goes into a building.</summary>
    public SceneObject Stand { get; set; } = null!;

    /// <summary>His portrait over the building that he is in, so that the player never has to search for him.</summary>
    public Picture Pin { get; set; } = null!;

    /// <summary>Rises where a step has cost him life.</summary>
    public Template Loss { get; set; } = null!;

    /// <summary>The figure's size at a scale of 1.</summary>
    public float FigureSize { get; set; } = 1;

    public bool IsWalking => way.Count > 0;

    private Exploration Visit => scene.Visit;

    public void Enter(MapGenerator builder)
    {
        scene = builder;
        var hero = HeroFigures.Make(PlayerData.Instance.JobData, Stand);
        hero.LocalScale = new Vector3(FigureSize);
        hero.Add<Footsteps>();
        (figure, animator) = (hero.Get<Figure>()!, hero.Get<Animator>()!);
        isHidden = MapDataExtern.IsHidePlayer(Visit.Here);
        Stand.LocalScale = new Vector3(isHidden ? hideScale : normalScale);
        Pin.Sprite = RunIcons.Find("HeroInfoIcon", JobDataRes.GetRolePrefabName(PlayerData.Instance.Job) + "_Base");
        FreshPlayerPos();
    }

    /// <summary>Sets out for a cell. On the way already, he ends his step first.</summary>
    public void MovePlayerToDest(GridData target)
    {
        if (IsWalking)
        {
            nextTarget = target;
            return;
        }

        var walk = Visit.PathTo(target);
        monster = walk.clickNode is { } cell ? scene.NodeOf(cell) : null;
        EventCenter.instance.Raise(new OnGeneratePath(walk.End));
        if (walk.Steps > 0)
        {
            foreach (var step in walk.path)
            {
                way.Enqueue(step);
            }
        }
        else
        {
            // A story may have laid fog beside him again. He looks round, or every way through it would end before it begins.
            Visit.SetPlayerGrid(Visit.Here);
        }
    }

    public void StopMoveCoroutine()
    {
        way.Clear();
        nextTarget = null;
        FreshPlayerPos();
        FitToCell();
    }

    /// <summary>The hero and a monster turn to each other.</summary>
    public void Face(MapNode node)
    {
        figure.Face(node.Object.Position);
        node.Monster?.Body.Face(Object.Position);
    }

    /// <summary>Puts him where the rules have him, unless he is walking there.</summary>
    public void FreshPlayerPos()
    {
        if (!IsWalking)
        {
            Object.Position = MapGenerator.GetNodePos(Visit.Here);
            scene.NodeOf(Visit.Here)!.PlayerPass();
        }
    }

    /// <summary>He is out of sight inside a building, and steps out when it has gone.</summary>
    public void FitToCell()
    {
        bool hides = MapDataExtern.IsHidePlayer(IsWalking ? way.Peek() : Visit.Here);
        if (hides != isHidden)
        {
            isHidden = hides;
            Stand.StopTweens();
            Stand.ScaleTo(hides ? hideScale : normalScale, hideTime);
        }
    }

    public void OnFrame()
    {
        for (float reach = PlayerMoveSpeed * Object.Loop.Clock.Delta; way.TryPeek(out var next);)
        {
            var target = MapGenerator.GetNodePos(next);
            float distance = Vector3.Distance(Object.Position, target);
            figure.Face(target);
            FitToCell();
            if (distance > reach)
            {
                Object.Position = Vector3.Lerp(Object.Position, target, reach / distance);
                break;
            }

            Object.Position = target;
            reach -= distance;
            Reach(next);
        }

        animator.SetBool("Run", IsWalking);
        Pin.Object.Parent!.SetActive(isHidden && !IsWalking);
    }

    protected override void OnCreated() => this.Listen<MapEventHeroBled>(notice =>
        Loss.Copy(scene.NodeOf(notice.Node)!.Object).Destroy(LossTime));

    private void Reach(GridData cell)
    {
        scene.NodeOf(Visit.Here)!.PlayerLeave();
        if (!Visit.SetPlayerGrid(cell) || !IsWalking)
        {
            StopMoveCoroutine();
            return;
        }

        way.Dequeue();
        scene.NodeOf(cell)!.PlayerPass();
        if (nextTarget is { } target)
        {
            way.Clear();
            nextTarget = null;
            MovePlayerToDest(target);
        }

        if (!IsWalking)
        {
            Arrive();
        }
    }

    private void Arrive()
    {
        EventCenter.instance.Raise(new GuideEventStopFindPath(false));
        if (monster is null)
        {
            EventCenter.instance.Raise(new UIEventShowTargetHead(Visit.Here));
        }
        else if (Visit.CanFight(monster.data))
        {
            Face(monster);
            EventCenter.instance.Raise(new UIEventShowTargetHead(monster.data));
        }
    }
}
