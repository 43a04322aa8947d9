/*
 * Covers small helpers for lists, texts, times, trees and curves, each through plain input and
 * expected output. A TestGame is started just where the remaining time is put into words or a bad
 * insert is logged. The other cases need no running game. Several expected values record unusual
 * edge behaviour that callers may rely on, so a change in a helper should be weighed against these
 * rows first.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class SpareHelpersTests
{
    [Fact]
    public void Blocks_of_free_places_are_found_and_filled()
    {
        var places = new LinkedList<int>([0, 0, 1, 0]);
        // Places 0 and 1 are free, so the block at 0 has length 2; place 2 is taken and gives -1.
        Assert.Equal((2, -1), (places.GetEmptyBlockLength(0), places.GetEmptyBlockLength(2)));
        Assert.Equal((1, 0), (places.FindNextOpen(2), places.FindNextOpen(3)));
        places.SetAt(1, 2, 7);
        // This write reaches past the last place: it fills index 3 and neither throws nor
        // lengthens the list.
        places.SetAt(3, 5, 9);
        Assert.Equal([0, 7, 7, 9], places);
    }

    /// <summary>
    /// Smaller units are cut off, not rounded: 23:59:59 reads as 23 hours 59 minutes. Hours and
    /// minutes are padded to two digits, days are not. The 30-day row ends on 31 March, the last
    /// day that this way of building the date can reach.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 0, "1天00小时")]
    [InlineData(0, 23, 59, 59, "23小时59分")]
    [InlineData(0, 1, 0, 0, "01小时00分")]
    [InlineData(0, 0, 59, 59, "59分59秒")]
    [InlineData(30, 2, 0, 0, "30天02小时")]
    public void The_time_left_shows_its_two_largest_units(int days, int hours, int minutes, int seconds, string expected)
    {
        using var game = new TestGame();
        var start = new CustomTimeInfo { Year = 2021, Month = 3, Day = 1 };
        Assert.Equal(expected, start.GetRemainTime(start with { Day = 1 + days, Hours = hours, Minutes = minutes, Seconds = seconds }));
    }

    [Fact]
    public void Lists_serve_as_queue_and_stack()
    {
        using var game = new TestGame();
        game.Expect("error insert index");
        List<int> list = [1, 2, 3];
        Assert.Equal(",1,2,3", list.ListToString(','));
        Assert.Equal("Empty", new List<int>().ListToString(','));
        // An index beyond the end is reported, but the 4 is still appended, as the last line
        // shows.
        list.InsertList(4, 7);
        Assert.Equal(["Error: error insert index 7 to Count 3"], game.Lines);
        Assert.Equal(1, list.DequeueList());
        list.PushList(9);
        int visits = 0;
        // The walk stops when the callback returns false, here on the second of four items.
        list.ForEachEx(_ => ++visits < 2);
        Assert.Equal(2, visits);
        // Pushing puts 9 at the front, where dequeuing took the 1. A null array is skipped when
        // arrays are joined.
        Assert.Equal([9, 2, 3, 4, 1], LinqExtern.AddArray(list.ToArray(), null, [1]));
    }

    /// <summary>
    /// Characters and length are judged, not whether the text can be parsed. A lone "-" therefore
    /// counts as whole, and "7" does not count as a fraction although "12" does.
    /// </summary>
    [Theory]
    [InlineData("12", true, true)]
    [InlineData("-12", true, true)]
    [InlineData("-", true, false)]
    [InlineData("7", true, false)]
    [InlineData("1.0", false, true)]
    [InlineData(".5", false, true)]
    [InlineData("1.", false, false)]
    [InlineData("1-2", false, false)]
    [InlineData("1.2.3", false, false)]
    [InlineData("", false, false)]
    public void Parameters_show_their_kind_by_their_shape(string text, bool isInt, bool isFloat) =>
        Assert.Equal((isInt, isFloat), (text.IsInt(), text.IsFloat()));

    /// <summary>
    /// Just the length of the shorter text is compared, in either direction, so an empty text
    /// matches everything. Case matters.
    /// </summary>
    [Theory]
    [InlineData("abc/x", "abc", true, false)]
    [InlineData("ab", "abc", true, false)]
    [InlineData("abc", "ABC", false, false)]
    [InlineData("", "abc", true, true)]
    [InlineData("bc", "abc", false, true)]
    public void Either_text_may_be_the_longer_one(string a, string b, bool starts, bool ends) =>
        Assert.Equal((starts, ends), (a.StartsWithFast(b), a.EndsWithFast(b)));

    /// <summary>
    /// From one day on the seconds are dropped: 90061 is a day, an hour, a minute and a second, and
    /// shows as "1d 01:01".
    /// </summary>
    [Theory]
    [InlineData(0, "00:00:00")]
    [InlineData(3725, "01:02:05")]
    [InlineData(86399, "23:59:59")]
    [InlineData(90061, "1d 01:01")]
    public void Durations_are_readable(long seconds, string text) => Assert.Equal(text, UIExtern.HumanReadableTime(seconds));

    /// <summary>
    /// Steps are of 1000, not 1024, and a zero after the point is left out.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1500, "1.5K")]
    [InlineData(2000000, "2M")]
    [InlineData(-25, "-25")]
    public void Counts_are_short(long count, string text) => Assert.Equal(text, UIExtern.HumanReadableByteCount(count));

    [Fact]
    public void Properties_come_first_in_a_tree()
    {
        var root = new Node("root");
        // The cast picks the constructor that takes a command; even with null the node ranks as a
        // property.
        var property = new Node("property", (BaseBattleStrikeCommand)null!);
        foreach (var child in (Node[])[new("a"), property, new("b")])
        {
            root.AddChild(child);
        }

        root.SortChildrenOrder();
        // Besides moving the property to the front, sorting turns the remaining children round: a,
        // b becomes b, a.
        Assert.Equal(["property", "b", "a"], root.m_Childs.Select(child => child.m_Content));
        Assert.Same(root, property.m_Parent);
    }

    [Fact]
    public void A_curve_is_divided_up_to_its_end_and_loses_all_keys_of_a_value()
    {
        var curve = Curve.Parse("0.1,1 0.9,1 2,3");
        AnimationCurveManager.CurveDivideFromAtoB(curve, 0, 1, 4);
        // Steps of 0.25 add keys at 0, 0.25, 0.5 and 0.75 but none at the end point 1; the keys
        // already there stay.
        Assert.Equal([0, 0.1f, 0.25f, 0.5f, 0.75f, 0.9f, 2], curve.Keys.Select(static key => key.Time));
        // The keys at 0 and 1 share the value 1 side by side, which would catch a removal that
        // skips the neighbour of a removed key.
        curve = Curve.Parse("0,1 1,1 2,3 3,1");
        AnimationCurveManager.RemoveCurveRemoveAllValueY(curve, 1);
        Assert.Equal(2, Assert.Single(curve.Keys).Time);
    }
}
