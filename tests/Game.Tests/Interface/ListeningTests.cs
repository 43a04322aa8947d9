/*
 * Checks that listeners tied to a component end with it, on all three routes: the global event
 * center, a separate one and the data broadcast.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Dusmere.Events;
using Xunit;

public sealed class ListeningTests
{
    /// <summary>One that was never shown gets no hooks at all.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_component_hears_until_it_is_destroyed(bool isShown)
    {
        using var game = new TestGame();
        var battle = new EventCenter();
        Component owner = new SceneObject("Owner", active: isShown).Add<AlphaGroup>();
        int heard = 0;
        owner.Listen<LanguageResetEvent>(_ => heard++);
        owner.Listen<LanguageResetEvent>(battle, _ => heard++);
        owner.Listen(DataChangeType.NewRound, (_, _) => heard++);

        RaiseAll();
        owner.Object.DestroyNow();
        // Listening on behalf of a destroyed owner must not register anything either.
        owner.Listen<LanguageResetEvent>(_ => heard++);
        RaiseAll();

        // The first round reaches each of the three listeners once. The second comes after the
        // destruction and must add nothing.
        Assert.Equal(3, heard);

        void RaiseAll()
        {
            EventCenter.instance.Raise(new LanguageResetEvent());
            battle.Raise(new LanguageResetEvent());
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.NewRound);
        }
    }
}
