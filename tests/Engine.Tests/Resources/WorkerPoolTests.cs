/*
 * Checks that work given to the WorkerPool is run or cancelled but never both, that it sees the
 * context it was started from, and that a failure is kept in its item.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Threading;
using Xunit;

public sealed class WorkerPoolTests
{
    [Fact]
    public void Every_item_is_done_once_by_a_worker_or_by_the_caller()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var pool = game.Get<WorkerPool>();
        int runs = 0;
        int strangers = 0;
        var items = new WorkItem[200];
        for (int i = 0; i < items.Length; i++)
        {
            items[i] = pool.Start(() =>
            {
                Interlocked.Increment(ref runs);
                if (GameContext.CurrentOrNull != game)
                {
                    Interlocked.Increment(ref strangers);
                }
            });
        }

        int taken = 0;
        // Even items are cancelled where that still succeeds; all others are finished before the
        // loop goes on. No item is therefore open when runs is read below, and 200 must equal runs
        // plus cancelled ones.
        for (int i = items.Length - 1; i >= 0; i--)
        {
            if (i % 2 == 0 && items[i].Cancel())
            {
                taken++;
            }
            else
            {
                items[i].Finish();
                Assert.True(items[i].IsDone);
            }
        }

        Assert.Equal(items.Length, runs + taken);
        Assert.Equal(0, strangers);
    }

    [Fact]
    public void A_failed_item_ends_with_its_failure()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var item = game.Get<WorkerPool>().Start(() => throw new InvalidOperationException("torn"));
        // Finish returns normally although the work threw; the exception is found in Failure.
        item.Finish();
        Assert.True(item.IsDone);
        Assert.Equal("torn", item.Failure?.Message);
    }
}
