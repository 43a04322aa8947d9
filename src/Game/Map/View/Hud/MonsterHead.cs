namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>
/// The slip of paper over the monster or building that the hero has come to: who it is, a word from it, and what can be done.
/// </summary>
public sealed partial class MonsterHead : Component, ILateFrameHook, IInterfaceElement
{
    /// <summary>Units of the screen from a cell's middle to the slip's: clear of what stands on the cell.</summary>
    private const float Above = 168;

    private const float Below = 104;

    /// <summary>What the slip leaves free at the sides, and at the top for the other panels.</summary>
    private static readonly Vector2 Margin = new(10, 114);

    private bool canClick = true;
    private GridData? target;

    public MapGenerator Scene { get; set; } = null!;

    public SceneObject container { get; set; } = null!;

    /// <summary>Points from the slip to the cell.</summary>
    public SceneObject Tail { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Image MonsterLvIcon { get; set; } = null!;

    public Image ElementIcon { get; set; } = null!;

    public LocalizedText Title { get; set; } = null!;

    /// <summary>The monster's level, and what its badge means.</summary>
    public LocalizedText Rank { get; set; } = null!;

    public LocalizedText EnemyTalkText { get; set; } = null!;

    public Image BtnFunc { get; set; } = null!;

    public LocalizedText FuncText { get; set; } = null!;

    public SceneObject BtnBribeMonster { get; set; } = null!;

    public bool IsOpen => target is not null;

    private Exploration Visit => Scene.Visit;

    /// <summary>Fights the monster, or goes into the building.</summary>
    public void Act()
    {
        if (Take() is not { } cell)
        {
            return;
        }

        if (cell.gridType == GridType.Enemy)
        {
            Visit.Fight(cell);
        }
        else
        {
            Visit.Use(cell);
        }
    }

    public void Bribe()
    {
        if (Take() is { } cell)
        {
            new Question("UIBribeMonsterTip1", "UIBribeMonsterTip2", yes: () => Visit.Bribe(cell))
            {
                Arguments = [Exploration.BribeCost],
            }.Ask();
        }
    }

    /// <summary>Also for a click on the paper itself, which may lie over the cell that the player wants.</summary>
    public void hideThis()
    {
        target = null;
        container.SetActive(false);
    }

    public void OnLateFrame()
    {
        if (target is null)
        {
            return;
        }

        var screen = Screen.Current;
        var pixel = Scene.View.Get<Camera>()!.WorldToScreen(MapGenerator.GetNodePos(target));
        var cell = new Vector2(pixel.X, pixel.Y) / screen.PixelsPerUnit;
        var half = container.Rect!.Size / 2;

        // A hero who stands behind the cell is not to be covered, if there is room below, also for the bribe that hangs from the slip.
        float bribe = BtnBribeMonster.ActiveSelf ? BtnBribeMonster.Rect!.AnchoredPosition.Y : 0;
        bool coversHero = Visit.Here.x > target.x && cell.Y - Below - half.Y + bribe >= 0;
        bool isAbove = !coversHero && cell.Y + Above + half.Y + Margin.Y <= screen.CanvasSize.Y;
        float x = Math.Clamp(cell.X, half.X + Margin.X, screen.CanvasSize.X - half.X - Margin.X);
        container.Rect.AnchoredPosition = new Vector2(x, cell.Y + (isAbove ? Above : -Below));
        Tail.Rect!.AnchoredPosition = new Vector2(Math.Clamp(cell.X - x, 40 - half.X, half.X - 40), isAbove ? -half.Y : half.Y);
        Tail.LocalScale = new Vector3(1, isAbove ? 1 : -1, 1);
    }

    protected override void OnCreated()
    {
        this.Listen<UIEventShowTargetHead>(notice => FreshTarget(notice.Target));
        this.Listen<UIEventHideTargetHead>(hideThis);
        this.Listen<MapEventCloseAgent>(hideThis);
        this.Listen<UIEventCloseTargetHeadPop>(() => canClick = false);
        this.Listen<UIEventOpenTargetHeadPop>(() => canClick = true);
        this.Listen(DataChangeType.mapContentChanged, hideThis);
    }

    private void FreshTarget(GridData cell)
    {
        if (!canClick || target is not null
            || !(Visit.CanFight(cell) ? ShowMonster(cell) : Visit.CanUse(cell) && ShowBuilding(cell.gridType)))
        {
            return;
        }

        target = cell;
        container.SetActive(true);
        container.StopTweens();
        container.LocalScale = new Vector3(0.7f);
        container.ScaleTo(1, 0.22f).SetEase(Ease.OutBack);
        OnLateFrame();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnExploreTriggerGuide, "ClickBuilding");
        EventCenter.instance.Raise(new GuideEventShowMonsterHead(BtnFunc.Object, cell));
    }

    /// <summary>Closes the slip and gives its cell; none for a second click.</summary>
    private GridData? Take()
    {
        // Where no window follows, the second half of a double click would send the hero to the cell under the slip.
        Input.Current.Pointer.SpendClick();
        var cell = target;
        hideThis();
        return cell;
    }
}
