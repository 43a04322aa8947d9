/*
 * Checks that DataChangeBroadcast passes a change to the handlers subscribed to its type, and what
 * becomes of a handler whose owner is destroyed.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Engine;
using Xunit;

public sealed class DataChangeBroadcastTests
{
    private readonly List<string> calls = [];

    [Fact]
    public void A_handler_is_called_as_often_as_it_subscribed()
    {
        using var game = new TestGame();
        var bus = DataChangeBroadcast.Instance;
        bus.Subscribe(DataChangeType.OnGetCard, Note);
        bus.Subscribe(DataChangeType.OnGetCard, Note);
        bus.Unsubscribe(DataChangeType.OnGetCard, Note);
        bus.Unsubscribe(DataChangeType.OnGetRune, Note);
        bus.RaiseEvent(DataChangeType.OnGetCard, 12);
        // Note reads objs[0], which this raise does not supply, but no handler is subscribed to
        // this type.
        bus.RaiseEvent(DataChangeType.OnGetRune);
        Assert.Equal(["OnGetCard 12"], calls);
    }

    [Fact]
    public void A_handler_of_a_destroyed_owner_is_dropped_with_one_error()
    {
        using var game = new TestGame();
        game.Expect("target is null");
        var bus = DataChangeBroadcast.Instance;
        var owner = new SceneObject("Panel").Add<Panel>();
        // The owner subscribes before Note, so the later calls of Note also show that a dead
        // handler does not stop those behind it.
        bus.Subscribe(DataChangeType.NewRound, owner.OnChange);
        bus.Subscribe(DataChangeType.NewRound, Note);
        bus.RaiseEvent(DataChangeType.NewRound, 1);
        owner.Object.DestroyNow();
        bus.RaiseEvent(DataChangeType.NewRound, 2);
        bus.RaiseEvent(DataChangeType.NewRound, 3);

        Assert.Equal(1, owner.Calls);
        Assert.Equal(["NewRound 1", "NewRound 2", "NewRound 3"], calls);
        // Two raises follow the destruction but only one error is logged, because the first of
        // them drops the registration.
        Assert.Equal(["Error: DataChangeType == NewRound: target is null"], game.Lines);
    }

    private void Note(DataChangeType type, object[] objs) => calls.Add(type + " " + objs[0]);

    private sealed class Panel : Component
    {
        /// <summary>
        /// The count stays readable after the scene object is destroyed, as the test still holds
        /// the component.
        /// </summary>
        public int Calls { get; private set; }

        public void OnChange(DataChangeType type, object[] objs) => Calls++;
    }
}
