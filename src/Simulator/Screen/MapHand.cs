namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Runs the errands of the map: taps its way along the cells, then the slip, the boss or the door.</summary>
internal sealed class MapHand(Mouse mouse, Album album)
{
    /// <summary>The map is the player's, and nothing on it is under way; between two tips the next one would catch the click.</summary>
    public static bool IsReady => IsOpen && TipWindowManager.Instance.current is null;

    /// <summary>The player may walk on, or put away what lies over the map.</summary>
    public static bool IsOpen =>
        MapGenerator.Instance is { Visit: not null, playerAgent.IsWalking: false } scene && scene.Get<FindPath>()!.IsOpen;

    private static MapGenerator Scene => MapGenerator.Instance!;

    public void Move(IRunPlayer player)
    {
        var visit = Scene.Visit;

        // What stands on the page takes a moment to pop up and to fold away.
        for (int waits = 0; waits < 6 && ScreenReading.MapByTheRules(visit) != ScreenReading.MapOnScreen(Scene); waits++)
        {
            mouse.Wait(0.25);
        }

        if (!IsReady)
        {
            return;
        }

        ScreenFault.Compare("the map", ScreenReading.MapByTheRules(visit), ScreenReading.MapOnScreen(Scene));
        album.Keep($"map-{visit.Floor.level}-page{visit.Floor.secene}{(visit.IsDoorOpen ? "-door" : visit.Boss.IsAwake ? "-boss" : "")}");
        var move = player.Move(visit);
        if (visit.CellOf(move) is not { } cell)
        {
            bool isExit = move.Verb is nameof(visit.Leave) or nameof(visit.FightBoss);
            mouse.Press(!isExit ? "BtnElementPanel" : visit.IsDoorOpen ? "BtnNextLevel" : "BtnChallengeBoss");
            if (isExit)
            {
                Confirm(move);
            }
        }
        else if (Walk([.. visit.PathTo(cell).path]) && move.Verb != nameof(visit.WalkTo) && visit.IsWithinReach(cell))
        {
            Act(move, cell);
        }
    }

    /// <summary>Opens what only shows, and closes it again.</summary>
    public void LookAround()
    {
        mouse.Press("BtnDeck");
        foreach (var (page, bookmark) in PopupWindowManager.Instance.Find<UIHeroInfoPopWindow>()!.Toggles.Index())
        {
            mouse.Tap(bookmark.Object);
            album.Keep($"UIHeroInfoPopWindow-{page}");
        }

        mouse.Escape();
        mouse.Tap("Hud/Esc");
        album.Keep("map-pause");
        mouse.Escape();
    }

    private static Vector2? PlaceOf(GridData cell) => Mouse.FreePlaceOf(Scene.NodeOf(cell)!.Object);

    /// <summary>False when something has met the hero on the way.</summary>
    private bool Walk(List<GridData> way)
    {
        var visit = Scene.Visit;
        if (way.Count == 1 && visit.Map.Beside(visit.Here).Find(static cell => cell.isSearched == 0) is { } fog)
        {
            Settle(fog);
            mouse.Click(PlaceOf(fog)!.Value);
        }

        for (int done = 0; done < way.Count - 1;)
        {
            // The furthest cell in sight to which the hero would take this very way.
            Settle(way[done + 1]);
            int goal = way.FindLastIndex(cell =>
                PlaceOf(cell) is not null && visit.PathTo(cell).path.SequenceEqual(way.Skip(done).Take(way.IndexOf(cell) - done + 1)));
            bool isMet = way.Skip(done).Take(goal - done + 1).Any(MapDataExtern.IsCovered);
            mouse.Click(PlaceOf(way[goal])!.Value);
            mouse.Until(static () => MapGenerator.Instance is not { playerAgent.IsWalking: true }, "the walk's end");
            if (!IsReady || (isMet && visit.Here != way[goal]))
            {
                return false;
            }

            string walk = string.Join(' ', way.Skip(done).Select(static cell => $"{cell.x},{cell.y}"));
            ScreenFault.Compare($"the end of the walk {walk}", $"{way[goal].x},{way[goal].y}", $"{visit.Here.x},{visit.Here.y}");
            done = goal;
        }

        return true;
    }

    /// <summary>Waits until the camera has brought a cell beside the hero into sight; a slip that might lie over it is put away.</summary>
    private void Settle(GridData cell)
    {
        if (Mouse.Find("Head/Slip") is { } slip)
        {
            mouse.Click(InputScript.PlaceOf(slip)!.Value);
        }

        Vector3? before = null;
        mouse.Until(
            () =>
            {
                (var last, before) = (before, Scene.View.Object.Position);
                return last is { } then && Vector3.Distance(then, before.Value) < 0.01f && PlaceOf(cell) is not null;
            },
            $"the cell {cell.x},{cell.y} to be in sight from {Scene.Visit.Here.x},{Scene.Visit.Here.y}");
    }

    private void Act(Answer move, GridData cell)
    {
        if (cell != Scene.Visit.Here || Mouse.Find("Head/Slip") is null)
        {
            Settle(cell);
            mouse.Click(PlaceOf(cell)!.Value);
        }

        album.Keep($"slip-{cell.gridType}", 0.6);
        mouse.Press(move.Verb == nameof(Exploration.Bribe) ? "Head/BtnBribe" : "Head/BtnFunc");
        if (move.Verb == nameof(Exploration.Bribe))
        {
            Confirm(move);
        }
    }

    private void Confirm(Answer move)
    {
        album.Keep($"UIQuestion-{move.Verb}");
        mouse.Press("UIQuestion/BtnOK");
    }
}
