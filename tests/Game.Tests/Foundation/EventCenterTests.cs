/*
 * Checks how EventCenter registers handlers by event class and calls them when an event is raised.
 * The handlers append a word to the shared calls list, so one comparison shows both who was called
 * and in which order. xUnit makes a new instance of the class for each test, so the list starts
 * empty.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Xunit;

public sealed class EventCenterTests
{
    private readonly List<string> calls = [];

    [Fact]
    public void Only_the_exact_class_is_served()
    {
        using var game = new TestGame();
        EventCenter.instance.AddListener<Base>(OnBase);
        EventCenter.instance.AddListener<Derived>(OnDerived);

        EventCenter.instance.Raise(new Derived());
        EventCenter.instance.Raise(new Base());

        Assert.Equal(["derived", "base"], calls);
    }

    [Fact]
    public void One_handler_is_registered_once_however_often_it_is_made()
    {
        using var game = new TestGame();
        var bus = EventCenter.instance;
        bus.AddListener<Base>(OnBase);
        bus.AddListener(typeof(Base), OnAny);
        // A new delegate with the same target and method equals the first one, so it is not
        // registered again.
        bus.AddListener(new EventCenter.EventDelegate<Base>(OnBase));
        bus.Raise(new Base());
        Assert.Equal(["base", "any"], calls);

        bus.RemoveListener<Base>(OnBase);
        // Removing a handler that is already gone has no effect.
        bus.RemoveListener<Base>(OnBase);
        bus.Raise(new Base());
        Assert.Equal(["base", "any", "any"], calls);
    }

    /// <summary>
    /// In the first raise OnBase still runs although it was just removed, and late waits. The
    /// second raise calls late and no longer OnBase. The nested raise of Derived finishes inside
    /// the first handler, so "derived" comes first both times.
    /// </summary>
    [Fact]
    public void Changes_during_a_raise_count_from_the_next_one()
    {
        using var game = new TestGame();
        var bus = EventCenter.instance;
        EventCenter.EventDelegate<Base> late = _ => calls.Add("late");
        bus.AddListener<Base>(_ =>
        {
            bus.RemoveListener<Base>(OnBase);
            bus.AddListener(late);
            bus.Raise(new Derived());
        });
        bus.AddListener<Base>(OnBase);
        bus.AddListener<Derived>(OnDerived);

        bus.Raise(new Base());
        Assert.Equal(["derived", "base"], calls);

        bus.Raise(new Base());
        Assert.Equal(["derived", "base", "derived", "late"], calls);
    }

    [Fact]
    public void A_failure_reaches_the_raiser_and_leaves_the_registrations()
    {
        using var game = new TestGame();
        bool fails = true;
        EventCenter.instance.AddListener<Base>(_ => Assert.False(fails, "on purpose"));
        EventCenter.instance.AddListener<Base>(OnBase);

        // The failing handler stands first, so OnBase is not reached in this raise. Both stay
        // registered for the next.
        Assert.ThrowsAny<Exception>(() => EventCenter.instance.Raise(new Base()));
        Assert.Empty(calls);

        fails = false;
        EventCenter.instance.Raise(new Base());
        Assert.Equal(["base"], calls);
    }

    [Fact]
    public void Clearing_a_class_forgets_only_the_given_handler()
    {
        using var game = new TestGame();
        var bus = EventCenter.instance;
        bus.AddListener<Base>(OnBase);
        bus.AddListener<Base>(OnOther);
        bus.ClearListener<Base>(OnBase);
        // Clearing stops OnOther from being called, yet it still counts as registered, so adding
        // it again does nothing until RemoveListener has been called for it.
        bus.AddListener<Base>(OnOther);
        bus.Raise(new Base());
        Assert.Empty(calls);

        bus.AddListener<Base>(OnBase);
        bus.RemoveListener<Base>(OnOther);
        bus.AddListener<Base>(OnOther);
        bus.Raise(new Base());
        Assert.Equal(["base", "other"], calls);
    }

    [Fact]
    public void Raising_leaves_no_garbage()
    {
        using var game = new TestGame();
        int count = 0;
        EventCenter.instance.AddListener<Base>(_ => count++);
        var e = new Base();
        // This raise comes before the measurement so that one-time allocations are not counted.
        // With the 1000 in the loop it makes 1001 calls.
        EventCenter.instance.Raise(e);

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++)
        {
            EventCenter.instance.Raise(e);
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(1001, count);
    }

    private void OnBase(Base e) => calls.Add("base");

    private void OnOther(Base e) => calls.Add("other");

    private void OnDerived(Derived e) => calls.Add("derived");

    private void OnAny(BaseEvent e) => calls.Add("any");

    /// <summary>
    /// Left unsealed so that Derived can inherit from it and test the match by exact class.
    /// </summary>
    private class Base : BaseEvent;

    private sealed class Derived : Base;
}
