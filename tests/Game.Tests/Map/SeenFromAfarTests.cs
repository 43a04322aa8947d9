/*
 * Opens a small drawn map as a continued run and checks that a watch tower four cells from the
 * hero is uncovered, while its two neighbours stay in the fog.
 */
namespace Dusmere.Game.Tests.Map;

using Dusmere.Game.Tests.Run;
using Dusmere.QellData;
using Xunit;

public sealed class SeenFromAfarTests
{
    [Fact]
    public void A_tower_shows_through_the_fog_and_what_lies_beside_it_does_not()
    {
        using var game = RunGame.OnMap();
        var map = Drawn.Map("@~~~~~");
        map.At(0, 4)!.gridType = GridType.WatchTower;
        RunGame.Run.CurrentMap = map;

        Exploration.Open(MapEntry.Continued);

        Assert.Equal((0, 1, 0), (map.At(0, 3)!.isSearched, map.At(0, 4)!.isSearched, map.At(0, 5)!.isSearched));
    }
}
