/*
 * Checks the order in which CoroutineOverlord runs queued routines and the places DeckCardSorter
 * gives to cards. Both parts are added to bare objects in an empty scene and judged by their
 * results alone.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class SpareCardPartsTests
{
    [Fact]
    public void Queued_routines_run_one_by_one_by_their_kind_and_hold_while_paused()
    {
        using var game = new PlayedGame("EmptyScene");
        var runner = new SceneObject("Runner").Add<CoroutineOverlord>();
        string ended = "";
        // Pausing first lets the whole queue fill up before anything runs, so the order comes from
        // the sorting and not from the time of adding.
        runner.PauseAll();
        runner.AddToQueue(new QueueSetting(Named("a"), ActionType.StartTurnSteal, active: false), fromHead: true);
        runner.AddToQueue(new QueueSetting(Named("d"), ActionType.PlayCard), fromHead: true);
        runner.AddToQueue(new QueueSetting(Named("x"), ActionType.LateDraw), fromHead: true);
        runner.AddToQueue(new QueueSetting(Named("e"), ActionType.PlayCard), fromHead: true);
        // Among equals, fromHead: true places a routine behind those already there (d, then e),
        // while false places it in front, so c runs before d.
        runner.AddToQueue(new QueueSetting(Named("c"), ActionType.PlayCard), fromHead: false);
        runner.AddToQueue(new QueueSetting(Named("b"), ActionType.PlayerDrawCard), fromHead: true);
        runner.ClearType(ActionType.LateDraw);
        game.Wait(1);
        Assert.Equal("", ended);

        runner.ResumeAll();
        game.Wait(1);
        Assert.Equal("abcde", ended);

        IEnumerator<Wait> Named(string name)
        {
            yield return Wait.Seconds(0.1f);
            ended += name;
        }
    }

    /// <summary>
    /// A step is 10 + 1 = 11 and a row takes ten: card 35 is fifth in the fourth row, at 4 * 11 =
    /// 44. Forty cards fill four rows, so 41 go eleven to a row at a step of 10, and the last is
    /// eighth in its row, at 70.
    /// </summary>
    [Theory]
    [InlineData(10, 99, 0)]
    [InlineData(35, 44, -3)]
    [InlineData(41, 70, -3)]
    public void Rows_of_cards_move_closer_only_when_all_are_full(int count, float lastX, float lastZ)
    {
        using var game = new PlayedGame("EmptyScene");
        var sorter = new SceneObject("Sorter").Add<DeckCardSorter>();
        (sorter.CardWidth, sorter.CardXDistance, sorter.CardHeight) = (10, 1, 1);
        sorter.cardList = [.. Enumerable.Range(0, count).Select(_ => new SceneObject("Card"))];
        sorter.SortThis();
        Assert.Equal(new Vector3(lastX, 0, lastZ), sorter.cardList[^1].LocalPosition);
    }
}
