/*
 * Checks the helpers that turn dates, colours and game values into display text. Most cases
 * compare the exact string, so spacing and missing zero padding are part of what is fixed here. A
 * game is made only where console lines or game services may be needed.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class DisplayTextTests
{
    /// <summary>
    /// Beijing is eight hours ahead of GMT, and the rows cross a day, month, year and leap day:
    /// 20:00 on 30 November becomes 4:00 on 1 December.
    /// </summary>
    [Theory]
    [InlineData("Wed, 15 Nov 2023 08:12:31 GMT", "(2023-11-15  16:12:31 BJS)")]
    [InlineData("Thu, 30 Nov 2023 20:00:00 GMT", "(2023-12-1  4:0:0 BJS)")]
    [InlineData("Sun, 31 Dec 2023 17:05:09 GMT", "(2024-1-1  1:5:9 BJS)")]
    [InlineData("Wed, 28 Feb 2024 16:00:00 GMT", "(2024-2-29  0:0:0 BJS)")]
    [InlineData("", "")]
    public void Network_dates_become_beijing_time(string date, string expected)
    {
        using var game = new TestGame();
        // Registered for all rows, though only the empty date logs the error.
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
        // An upper-case F counts 15, giving 16 + 15 = 31, whereas a lower-case f adds nothing and
        // leaves 16.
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
    public void A_date_on_the_edge_lies_outside_and_an_impossible_one_fails()
    {
        var start = new CustomTimeInfo { Year = 2021, Month = 3, Day = 5, Hours = 7, Minutes = 4 };
        var end = start with { Day = 6 };
        Assert.Equal("2021-3-5 7:4:0", start.ToDateTimeStr());
        // The start itself is outside the range, and one second later is inside.
        Assert.False(start.IsInRange(start, end));
        Assert.True((start with { Seconds = 1 }).IsInRange(start, end));
        // A fresh value has month 0 and day 0, which is no calendar date.
        Assert.Throws<FormatException>(() => new CustomTimeInfo().IsInRange(start, end));
    }
}
