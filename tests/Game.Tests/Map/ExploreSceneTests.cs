/*
 * Plays the map scene with real clicks, drags and keys and compares the picture with the rules
 * behind it. `OnFloor` starts a game on a single floor and clears hidden events out of the way.
 * `Scene` is the map as shown and `Visit` the state of the rules, and tests pick their targets
 * from `Visit` and then tap the object named after the cell, such as Cell3_4. `AssertShowsTheMap`
 * compares both sides cell by cell. Changes to the map that the scene must build itself from are
 * made before it is loaded again.
 */
namespace Dusmere.Game.Tests.Map;

using System.Linq;
using System.Numerics;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.QellData;
using Xunit;

public sealed class ExploreSceneTests
{
    /// <summary>
    /// Looked up on each use, because loading the scene again replaces the instance. A copy kept
    /// from before would be out of date.
    /// </summary>
    private static MapGenerator Scene => MapGenerator.Instance!;

    private static Exploration Visit => Scene.Visit;

    [Fact]
    public void Clicks_walk_the_hero_through_the_fog_and_the_page_shows_what_the_rules_have()
    {
        using var game = OnFloor();
        for (int walks = 0; walks < 8; walks++)
        {
            // The moves are asked for again on each round, since a walk lifts fog and changes what
            // can be reached.
            var cell = Visit.CellOf(Visit.Moves.First(move => move.Verb == nameof(Exploration.WalkTo)))!;
            EventCenter.instance.Raise(new UIEventHideTargetHead());
            game.Play($"tap Cell{cell.x}_{cell.y}\nwait 1.6");

            // Checks the rules and the figure together: the hero has to stand on the cell and also
            // be drawn there.
            Assert.Equal((cell, MapGenerator.GetNodePos(cell)), (Visit.Here, Scene.playerAgent.Object.Position));
            Assert.Equal(MapDataExtern.IsBuild(cell), PlayedGame.Shows("Head/Slip"));
            AssertShowsTheMap();
        }
    }

    [Fact]
    public void A_click_on_a_monster_walks_up_to_it_and_its_slip_starts_the_fight()
    {
        using var game = OnFloor();
        // Without fog at least one fight is among the moves, whatever the floor looks like.
        MapDataExtern.SetAllSearched(Visit.Map);
        var cell = Visit.CellOf(Visit.Moves.First(move => move.Verb == nameof(Exploration.Fight)))!;
        var row = ConfigureManager.Instance.GetMonster(cell.enermy!.monsterID)!;

        // The first tap walks up to the monster and opens its slip. A second tap on the same
        // monster only makes it say something else, and the fight starts with the button alone.
        game.Play($"wait 1.5\ntap Cell{cell.x}_{cell.y}/Monster\nuntil Head/Slip\nwait 0.3");
        Assert.Equal(row.NameCH(), PlayedGame.TextOf("Head/Title"));
        string? firstLine = PlayedGame.TextOf("Head/Talk");
        game.Play($"tap Cell{cell.x}_{cell.y}/Monster\nwait 0.3");
        Assert.NotEqual(firstLine, PlayedGame.TextOf("Head/Talk"));

        game.Play("tap Head/BtnFunc");
        Assert.Equal(cell, RunRoads.FoughtCell);
    }

    [Theory]
    [InlineData("1024x768", 1, 11)] // Over the guide book.
    [InlineData("1280x800", 1, 6)] // At the lower edge.
    public void A_monsters_slip_has_its_bribe_within_reach_and_goes_with_escape(string size, int x, int y)
    {
        using var game = OnFloor(size);
        PlayerData.Instance.Job.increment!.OpenBribe = 1;
        // The monster goes to the cell under test and the hero right beside it, so for 1, 11 he
        // stands on 2, 11. The tap then needs no walk that could be blocked.
        var (monster, behind) = (Visit.Map.At(x, y)!, Visit.Map.At(x + 1, y)!);
        (monster.gridType, monster.enermy) = (GridType.Enemy, Visit.Map.Cells().First(static cell => cell.enermy is not null).enermy);
        behind.gridType = GridType.Ground;
        (Visit.Map.playerGridx, Visit.Map.playerGridy) = (behind.x, behind.y);
        MapDataExtern.SetAllSearched(Visit.Map);
        // The scene builds its objects from the map as it loads, so the changed cells show only
        // after this.
        GameLoop.Current.Scenes.LoadNow(LevelManager.ExploreScene);

        // Escape has to close the slip and stop there: the same press must not open the settings.
        game.Play($"wait 3\ntap Cell{x}_{y}/Monster\nwait 0.5\nkey Escape\nwait 0.1");
        Assert.False(PlayedGame.Shows("Head/Slip") || PlayedGame.Shows("Hud/Settings"));

        game.Play($"tap Cell{x}_{y}/Monster\nwait 0.5");
        var bribe = InputScript.Find("Head/BtnBribe")!;
        // Heights count in pixels from the lower edge, and the button's size is in units. A button
        // 40 units high at 1.25 pixels a unit has to have its centre above 25, or it would be cut
        // off.
        Assert.True(InputScript.PlaceOf(bribe)!.Value.Y > Screen.Current.PixelsPerUnit * bribe.Rect!.Size.Y / 2);
        game.Play("tap Head/BtnBribe\nwait 0.3");
        Assert.True(PlayedGame.Shows("BtnOK"));
    }

    [Fact]
    public void A_click_means_the_cell_that_was_pressed_whatever_comes_under_the_pointer_meanwhile()
    {
        using var game = OnFloor();
        var cell = Visit.Reachable().First(static cell => cell != Visit.Here);
        SceneObject meant = Scene.NodeOf(cell)!.Object, other = Scene.NodeOf(Visit.Here)!.Object;

        // The two cells change places while the button is held down. On release the hero's own
        // cell is under the pointer, yet the walk must go to the cell that was pressed.
        game.Play($"point {meant.Name}\nbutton down");
        (meant.Position, other.Position) = (other.Position, meant.Position);
        game.Play("wait 0.05\nbutton up\nwait 1");

        Assert.Equal(cell, Visit.Here);
    }

    [Fact]
    public void Dragging_the_page_starts_no_walk_and_the_camera_comes_back()
    {
        using var game = OnFloor();
        var (cell, place) = (Visit.Here, Scene.View.Object.Position);
        // The drag starts on a cell that a click would walk to, so a drag mistaken for a click
        // would move the hero.
        var target = Visit.Reachable()[^1];

        game.Play($"drag Cell{target.x}_{target.y} {(cell.y < 6 ? 200 : -200)} 0");
        Assert.NotEqual(place, Scene.View.Object.Position);
        game.Wait(3);

        // After three seconds the camera must be back at exactly its former place, not just near
        // it.
        Assert.Equal((cell, place), (Visit.Here, Scene.View.Object.Position));
    }

    [Fact]
    public void The_waking_of_the_boss_holds_the_hero_clears_the_page_and_gives_him_back()
    {
        using var game = OnFloor();
        // Too early: without the needed kills the button opens no window and gives no warning.
        game.Play("tap BtnChallengeBoss");
        Assert.Equal((0, false), (PlayedGame.Windows.Count, PlayedGame.Shows("Progress/Warning")));
        Visit.Floor.DungkillMonsterNum = Visit.Floor.needKillNum;

        // The needed kills are noticed on arrival, so the scene is entered once more to start the
        // waking.
        GameLoop.Current.Scenes.LoadNow(LevelManager.ExploreScene);
        // Looks each tenth of a second, for eight seconds at most. Until the boss is awake the
        // hero may not be given back.
        for (int tenth = 0; !Visit.Boss.IsAwake; tenth++)
        {
            game.Wait(0.1);
            Assert.True(tenth < 80);
            // The boss may wake during the wait just made, so his state is asked for again here
            // and not taken from the loop's condition.
            Assert.False(Scene.Get<FindPath>()!.IsOpen && !Visit.Boss.IsAwake);
        }

        game.Wait(2);
        Assert.True(Scene.Get<FindPath>()!.IsOpen);
        string boss = ConfigureManager.Instance.GetMonster(Visit.Boss.Id)!.name;
        Assert.Equal(LocalizationManager.Instance.GetString($"{boss}_talk1"), PlayedGame.TextOf("Warning/Talk"));
        Assert.Equal("Idle", Scene.Object.GetBelow<ExploreSceneBossAnimatorControl>()!.Body.Get<Animator>()!.State);
        AssertShowsTheMap();
    }

    [Fact]
    public void A_step_that_costs_life_says_so_where_it_happens_and_the_heros_book_names_the_reason()
    {
        using var game = OnFloor();
        (PlayerData.Instance.Hero.bleedSteps, PlayerData.Instance.Hero.bleedInterval) = (301, 3);
        var cell = Visit.Reachable().First(cell => cell != Visit.Here);

        // The sign of the lost life belongs to the cell walked to, not to the one left, and has to
        // be gone two seconds later.
        game.Play($"tap Cell{cell.x}_{cell.y}\nuntil Cell{cell.x}_{cell.y}/LostLife\nwait 2");
        Assert.Null(InputScript.Find("LostLife"));

        game.Play("tap BtnHero\nwait 0.5");
        // The page has to mention the 3 set as the interval above.
        Assert.Contains("3", PlayedGame.TextOf("HeroPage/Bleeding"));
    }

    [Fact]
    public void A_new_card_flies_into_the_deck_and_is_gone()
    {
        using var game = OnFloor();

        // The card sets out from the middle of the 1136 by 640 screen.
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetCardInBag, 101, new Vector3(568, 320, 0));
        // Close to the end of the flight: after 0.75 seconds the card is within 80 pixels of the
        // deck button, and 0.2 seconds later its object has been removed.
        game.Wait(0.75);
        var card = InputScript.PlaceOf(InputScript.Find("CanvasForToBagAni")!.Child(0))!.Value;
        Assert.InRange(Vector2.Distance(card, InputScript.PlaceOf(InputScript.Find("BtnDeck")!)!.Value), 0, 80);

        game.Wait(0.2);
        Assert.Equal(0, InputScript.Find("CanvasForToBagAni")!.ChildCount);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(3, 1)]
    [InlineData(4, 0)]
    public void Every_page_has_all_its_pieces_its_door_and_its_colours(int level, int difficulty)
    {
        using var game = new PlayedGame("EmptyScene");
        new SingleFloor(level, difficulty).Enter();
        game.Wait(0.1);
        // Lifting the fog brings out the pieces of all the cells, so that a missing picture cannot
        // hide beneath it.
        MapDataExtern.SetAllSearched(Visit.Map);
        game.Wait(1.6);
        AssertShowsTheMap();
        Assert.All(Scene.Object.GetAllBelow<Picture>(), picture => Assert.NotNull(picture.Sprite));
        Assert.NotNull(Scene.Object.GetBelow<BookPage>()!.Door);

        // The plate has to be tinted with the main colour that the table gives for this floor's
        // scene.
        var plate = InputScript.Find("Progress/Plate")!.Get<Image>()!.Material!;
        Assert.Equal(ConfigureManager.Instance.GetExploreSecene(Visit.Floor.secene)!.GetThisSceneMainAlphaColor(), plate.Tint);
    }

    [Fact]
    public void Tips_of_one_moment_share_a_strip_and_wait_for_lost_cards()
    {
        using var game = OnFloor();
        var run = PlayerData.Instance;

        // The lost card is reported first and takes the screen. Coins and life come in the same
        // moment and have to wait for it.
        CardManager.Instance.DeleteCard(run.Hero.cards[0], isNotify: true, checkAch: false);
        run.AddCoin(37);
        run.AddMaxHp(-12);
        game.Wait(0.3);
        Assert.True(PlayedGame.Shows(nameof(CardQueneWindow)));

        game.Play("until UIShowTopTipOutside");
        // The dot does not match a line break, so both numbers must stand on one line of a single
        // strip, in the order they were raised.
        Assert.Matches("37.*12", PlayedGame.TextOf("UIShowTopTipOutside/Bg/Text"));
    }

    [Fact]
    public void The_first_hint_makes_room_for_the_hero_and_is_over_for_who_has_dragged_the_page()
    {
        using var game = OnFloor();
        PlayerGuideManager.Instance.showGuidePrefab("Hint", "PlayerGuide_GameStart");
        var hint = GameLoop.Current.Scenes.Find<MapHint>()!;
        game.Wait(0.5);
        // Keeps the slip's own place, so that it can be put back after it has covered the hero.
        var (corner, rect) = (hint.Slip.Rect!.AnchoredPosition, hint.Slip.Rect);
        // Centres the slip on the hero. His place is in pixels and is divided into units first: at
        // pixel 600, with 2 pixels a unit and a slip 100 wide, it starts at 300 - 50 = 250.
        rect.AnchoredPosition = (InputScript.PlaceOf(Scene.NodeOf(Visit.Here)!.Object)!.Value / Screen.Current.PixelsPerUnit)
            - (rect.Size / 2);
        game.Wait(0.5);
        // Over the hero the hint turns invisible and also lets the pointer through, or the cells
        // beneath it could not be clicked.
        Assert.Equal((0, false), (hint.Sight.Alpha, hint.Sight.TakesPointer));

        rect.AnchoredPosition = corner;
        game.Play($"wait 0.5\ndrag Cell{Visit.Here.x}_{Visit.Here.y} 150 0");
        // Away from the hero it is visible again, and the drag alone was enough to have the hint
        // saved as done.
        Assert.Equal((1, true, true), (hint.Sight.Alpha, hint.Sight.TakesPointer, PlayerGuideManager.Instance.isPointSaved("Hint")));
    }

    /// <summary>
    /// Returns a running game that the caller has to dispose. The five seconds let the floor finish
    /// its entrance before a test touches it.
    /// </summary>
    private static PlayedGame OnFloor(string size = "1136x640")
    {
        var game = new PlayedGame("EmptyScene", option: $"--size {size}");
        new SingleFloor().Enter();
        game.Wait(5);

        // Nothing is to meet the hero on his way.
        Visit.Map.Cells().Where(MapDataExtern.IsCovered).ToList().ForEach(cell => cell.gridType = GridType.Ground);
        return game;
    }

    /// <summary>
    /// Compares the pieces lying on each cell with what the rules say should be there. The
    /// coordinates are part of both strings, so a failure names the cell.
    /// </summary>
    private static void AssertShowsTheMap()
    {
        foreach (var cell in Visit.Map.Cells())
        {
            // The order matters: fog comes first, since a covered cell shows only its hinge
            // whatever lies below. Ground expects nothing, and a hidden event shows as a box
            // without giving away its kind.
            string expected = cell switch
            {
                { isSearched: 0 } => "Hinge",
                { gridType: GridType.Ground } => "",
                { gridType: GridType.Enemy } => "Monster",
                _ => MapDataExtern.IsCovered(cell) ? "ShadowBox" : cell.gridType.ToString(),
            };
            // The tile itself and pieces whose names end in a bracket do not count. Names left
            // over are joined with a plus, so a surplus piece fails the comparison just as a
            // missing one does.
            var shown = Scene.NodeOf(cell)!.Object.Children
                .Where(child => child.IsActive && child.Name != "Tile" && !child.Name.EndsWith(')'));
            Assert.Equal($"{cell.x} {cell.y} {expected}", $"{cell.x} {cell.y} {string.Join('+', shown.Select(child => child.Name))}");
        }
    }
}
