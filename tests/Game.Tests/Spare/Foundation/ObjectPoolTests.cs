/*
 * Exercises the two ways of reusing scene objects: pools copied from a template object, and copies
 * taken by folder and name whose content is read later. Frames are stepped by hand, because
 * delayed returns and late content are handled as the game loop advances. The two ways differ in
 * order: a template pool gives out the copy that was returned first, the named one the copy that
 * was returned last.
 */
namespace Dusmere.Game.Tests;

using System.Numerics;
using Dusmere.Engine;
using Xunit;

public sealed class ObjectPoolTests
{
    [Fact]
    public void A_template_pool_hands_out_the_oldest_copy_first()
    {
        using var game = new TestGame();
        // Two copies are made ahead, and the 4 is the tag that CheckIfObjectIsTagged later reads
        // from a copy. With both out, a spawn that may not grow the pool gives null, while a plain
        // one makes the third.
        var pool = new Pool(new SceneObject("Node"), 2, 4);
        var first = pool.Spawn()!;
        var second = pool.Spawn()!;
        Assert.NotSame(first, second);
        Assert.Null(pool.Spawn(autoIncrease: false));
        Assert.Equal(4, ObjectPoolManager.CheckIfObjectIsTagged(pool.Spawn()!));
        Assert.Equal(3, pool.GetTotalCount());

        pool.Unspawn(second);
        pool.Unspawn(first);
        // Returning the same copy twice must not queue it twice, or the next two spawns would both
        // hand out this one object.
        pool.Unspawn(second);
        Assert.Equal((false, Vector3.Zero), (second.IsActive, second.LocalScale));
        Assert.Same(second, pool.Spawn());
        Assert.Same(first, pool.Spawn());

        pool.Unspawn(first);
        // Trimming drops the idle copy and leaves the two still in use, so 3 becomes 2.
        pool.TrimPool();
        Assert.Equal(2, pool.GetTotalCount());
    }

    [Fact]
    public void Known_templates_are_topped_up_or_grown()
    {
        using var game = new TestGame();
        var template = new SceneObject("Node");
        ObjectPoolManager.New(template, 3);
        ObjectPoolManager.New(template, 5, false);
        Assert.Equal(5, ObjectPoolManager.GetList(template).Count);
        // With false the number is a target, so 3 is topped up to 5; without it the number is
        // added, so 5 grows to 10.
        ObjectPoolManager.New(template, 5);
        Assert.Equal(10, ObjectPoolManager.GetList(template).Count);
    }

    [Fact]
    public void A_give_back_after_some_seconds_leaves_other_pools_alone()
    {
        using var game = new TestGame();
        var template = new SceneObject("Node");
        var spark = new SceneObject("spark");
        ObjectPoolManager.New(template, 3);

        // This object belongs to no pool, yet it must still be switched off. The delay of 0.15
        // outlasts the first frame of 0.1 and has run out by the second.
        ObjectPoolManager.Unspawn(spark, 0.15f);
        GameLoop.Current.Frame(0.1);
        Assert.True(spark.IsActive);
        GameLoop.Current.Frame(0.1);
        GameLoop.Current.Frame(0.1);

        Assert.False(spark.IsActive);
        Assert.Equal(3, ObjectPoolManager.GetList(template).Count);
    }

    [Fact]
    public void Copies_taken_before_the_content_came_are_filled_later()
    {
        using var game = new TestGame();
        game.Expect("units/stone");
        // The file is offered under a small-letter name, so asking for "Tree" shows that both
        // spellings lead to the same template.
        Templates.Current.Read = path => path == "Templates/units/tree" ? new TemplateFile(path, "<Object name=\"Tree\"/>") : null;
        var first = ObjectPoolManager.Take("units/", "Tree")!;
        var second = ObjectPoolManager.Take("units/", "tree")!;
        var missing = ObjectPoolManager.Take("units/", "stone")!;
        // The call comes while the content is still outstanding, and both holders must be filled
        // all the same.
        ObjectPoolManager.UnspawnPrefab("tree");
        Assert.Equal(0, first.ChildCount);

        GameLoop.Current.Frame(0.1);
        GameLoop.Current.Frame(0.1);
        Assert.Equal("Tree", Assert.Single(first.Children).Name);
        Assert.Single(second.Children);
        // A holder whose template does not exist is destroyed once that is known, and later
        // requests get null at once.
        Assert.False(missing.IsAlive());
        Assert.Null(ObjectPoolManager.Take("units/", "stone"));
        Assert.Null(ObjectPoolManager.PoolRoot.Find("tree(Prefab)"));

        ObjectPoolManager.Unspawn(first);
        ObjectPoolManager.Unspawn(second);
        Assert.Same(second, ObjectPoolManager.Take("units/", "tree"));
    }
}
