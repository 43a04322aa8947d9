/*
 * Checks that a pool whose template has been destroyed returns null from Spawn and logs an error
 * instead of throwing.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class PoolTests
{
    [Fact]
    public void A_pool_whose_template_is_gone_says_so()
    {
        using var game = new TestGame();
        game.Expect("Pool Prefab is null");
        var template = new SceneObject("Node");
        var pool = new Pool(template, 0, 4);
        template.DestroyNow();

        Assert.Null(pool.Spawn());
        Assert.Equal(["Error: Pool Prefab is null 4"], game.Lines);
    }
}
