/*
 * Checks the battle trace of LogBattle and the timings of StopwatchManager by reading the lines
 * that reach the console. Each test makes its game first, because GameLoop.Current and
 * EngineConsole.Current are looked up afterwards. Joined lines come out only as frames run, so
 * Frames drives the loop before such output is compared.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class BattleTraceTests
{
    [Fact]
    public void Only_the_stopwatch_lines_need_no_master_switch()
    {
        using var game = new TestGame();
        LogBattle.isLogPerform = true;
        LogBattle.LogStep("a");
        LogBattle.LogPerform("b");
        // The frames give a queued "a" time to come out, so its absence shows that LogStep dropped
        // it.
        Frames(5);
        Assert.Equal(["Log: #Perform#b"], game.Lines);
    }

    [Fact]
    public void Lines_are_joined_into_pieces_and_printed_one_a_tick()
    {
        using var game = new TestGame();
        LogBattle.isLog = true;
        foreach (char c in "abc")
        {
            LogBattle.logMaxStr(new string(c, 400));
        }

        LogBattle.logMaxStr(new string('d', 1500));
        Assert.Empty(game.Lines);
        Frames(10);
        // The 5 is the length of "Log: ". The a and b lines make 800, and c starts a new piece
        // that still takes all of d: 400 + 1500 = 1900. So a piece of 400 accepts a long line,
        // while one of 800 accepts no more.
        Assert.Equal([5 + 800, 5 + 1900], game.Lines.Select(line => line.Length));

        // A coloured line joins a piece only when that ends with a coloured line of its own.
        LogBattle.logMaxStr("plain");
        LogBattle.logMaxStr("<color=1>x\n");
        LogBattle.logMaxStr("<color=2>y\n<color=2>");
        LogBattle.logMaxStr("<color=3>z");
        Frames(10);
        // The range takes in all lines since the first two, so the text of the last two calls is
        // still unprinted after ten frames.
        Assert.Equal(["Log: plain", "Log: <color=1>x\n"], game.Lines[2..]);

        LogBattle.isLogDetail = true;
        LogBattle.LogStep("now");
        Assert.Equal("Log: #Step#now", game.Lines[^1]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_card_leaves_lines_of_what_it_did_while_the_trace_is_on(bool isOn)
    {
        string[] kinds =
        [
            "BattleDebug_Buff@Player 5 +1", "#Func#AddBuff;5;1", "#Cmd#", "#FuncEx#", "#AfterD#",
            "#DD#+Buff", "#Data#玩家 40+0 怪物 50+0", "Name:", "card2 ID:2", "acts once more",
        ];
        using var game = new BattleFixture();
        game.Card(2, "AddBuff;5;1");
        game.Buff(5);
        game.Start().Do("SetNextCardTwice;1;0");
        var lines = new List<string>();
        // Listening starts after the set-up, so only lines caused by Play are collected.
        EngineConsole.Current.MessageLogged += (text, _, _) => lines.Add(text);
        LogBattle.isLog = LogBattle.isLogDetail = isOn;
        LogBattle.isLogCmd = LogBattle.isLogFunctionExcute = LogBattle.isLogAfterDealData = LogBattle.isLogData = true;

        game.Play(2);

        // Where keeps the order of kinds, so this compares which kinds occurred, not when.
        Assert.Equal(isOn ? kinds : [], kinds.Where(kind => lines.Exists(line => line.Contains(kind, StringComparison.Ordinal))));
    }

    [Fact]
    public void A_stopwatch_sums_its_laps_and_keeps_a_history()
    {
        using var game = new TestGame();
        StopwatchManager.Instance.InitAndStart("off");
        StopwatchManager.isEnable = true;
        LogBattle.isLogPerform = true;
        var watches = StopwatchManager.Instance;
        watches.RestartWatch("off");
        watches.InitAndActive("phase");
        watches.RestartWatch("phase");
        watches.PauseWatch("phase");
        watches.RestartWatch("phase");
        watches.StopWatch("phase");
        watches.StopWatch("phase");
        watches.InitAndActive("idle");
        watches.StopWatch("idle");
        Assert.Equal(2, game.Lines.Count);
        // Two restarts give the 2 after the bar. The second StopWatch adds no line, and times
        // vary, so a pattern is matched.
        Assert.Matches(@"^Log: #Perform#phase_0 ms:\d+_\d+_\d+_\d+  tk:\d+\|2 \d+$", game.Lines[0]);
        Assert.Equal("Log: #Perform#idle_0 ms:0_0_0_0  tk:0|-1 0", game.Lines[1]);
    }

    private static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
        {
            GameLoop.Current.Frame(0.03);
        }
    }
}
