namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class DisplayTextTests
{
    [Theory]
    [InlineData("Wed, 15 Nov 2023 08:12:31 GMT", "(2023-11-15  16:12:31 BJS)")]
    [InlineData("Thu, 30 Nov 2023 20:00:00 GMT", "(2023-12-1  4:0:0 BJS)")]
    [InlineData("Sun, 31 Dec 2023 17:05:09 GMT", "(2024-1-1  1:5:9 BJS)")]
    [InlineData("Wed, 28 Feb 2024 16:00:00 GMT", "(2024-2-29  0:0:0 BJS)")]
    [InlineData("", "")]
    public void Network_dates_become_beijing_time(string date, string expected)
    {
        using var game = new TestGame();
        game.Expect("获取网络时间异常");
        Assert.Equal(expected, date.ToBjsTime());
        Assert.Equal(expected.Length == 0 ? ["Error: 获取网络时间异常"] : [], game.Lines);
    }

    [Fact]
    public void Colours_are_read_with_or_without_alpha()
    {
        Assert.Equal(new Color(1, 128 / 255f, 0), "#FF8000".GetColor());
        Assert.Equal(new Color(1, 0, 0, 128 / 255f), "ff000080".GetColor());
        Assert.Equal(Color.White, "#FFF".GetColor());
        Assert.Equal((31, 16), ("1F".IntValueFromHexString(), "1f".IntValueFromHexString()));
    }

    [Fact]
    public void Tags_name_their_sprites_and_fonts()
    {
        using var game = new TestGame();
        Assert.Equal(
            "5<sprite=\"AttributeIcon\" name=\"MeteorWarrior\">",
            5.ToJobMeteorStr(new JobData { jobType = (int)Job_Type.Warrior }));
        Assert.Equal("1<sprite=\"AttributeIcon\" name=\"xian\">2", "12".ToStrikethrough());
        Assert.Equal("<font=\"SimplifiedChineseSDF\" material=\"SimplifiedChineseSDF_whiteOuter 1\">a</font>", "a".toWhiteOuterMat());
        Assert.Equal("", "".ToColorByStr("#FF0000"));
        Assert.Equal("<color=#FF0000></color>", "".ToRed());
    }

    [Fact]
    public void Blocks_of_free_places_are_found_and_filled()
    {
        var places = new LinkedList<int>([0, 0, 1, 0]);
        Assert.Equal((2, -1), (places.GetEmptyBlockLength(0), places.GetEmptyBlockLength(2)));
        Assert.Equal((1, 0), (places.FindNextOpen(2), places.FindNextOpen(3)));
        places.SetAt(1, 2, 7);
        places.SetAt(3, 5, 9);
        Assert.Equal([0, 7, 7, 9], places);
    }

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
        list.InsertList(4, 7);
        Assert.Equal(["Error: error insert index 7 to Count 3"], game.Lines);
        Assert.Equal(1, list.DequeueList());
        list.PushList(9);
        int visits = 0;
        list.ForEachEx(_ => ++visits < 2);
        Assert.Equal(2, visits);
        Assert.Equal([9, 2, 3, 4, 1], LinqExtern.AddArray(list.ToArray(), null, [1]));
    }
}
