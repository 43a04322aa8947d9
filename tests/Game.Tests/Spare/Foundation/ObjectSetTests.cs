/*
 * Follows a material set from its request to its unloading. Templates are given a reader that
 * knows one set file and an asset lookup that finds materials, so the names in m_Items become real
 * objects. Loading finishes over later frames, after which items can be looked up until their set
 * is unloaded.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class ObjectSetTests
{
    [Fact]
    public void A_set_makes_its_items_known_until_it_is_unloaded()
    {
        using var game = new TestGame();
        game.Expect("Materials/Stone", "Sets/None");
        Templates.Current.AddClasses(typeof(MaterialSet).Assembly);
        Templates.Current.AddAssets(Materials.Current.Find);
        Templates.Current.Read = path => path == "Templates/Sets/Stone"
            ? new TemplateFile(path, "<MaterialSet m_Items=\"Stone; Moss\"/>")
            : null;
        var stone = Materials.Current.Add(new Material("Stone"));
        Materials.Current.Add(new Material("Moss"));

        int calls = 0;
        var sets = MaterialSet.Instance;
        // Three requests, one a repeat and one for a missing file, lead to a single callback.
        sets.Load("Sets/Stone", () => calls++);
        sets.Load("Sets/Stone", () => calls++);
        sets.Load("Sets/None", () => calls++);
        Assert.False(sets.Loaded);
        GameLoop.Current.Frame(0.1);
        GameLoop.Current.Frame(0.1);
        Assert.True(sets.Loaded);
        Assert.Equal(1, calls);
        Assert.Same(stone, sets.GetItem("Materials/Stone"));
        Assert.True(sets.ContiansItem("Moss"));

        sets.UnLoad("Sets/None");
        sets.UnLoad("Sets/Stone");
        // Emptied so that the final check sees just the failed lookup; an empty name gives null
        // without a line of its own.
        game.Lines.Clear();
        Assert.Null(sets.GetItem(""));
        Assert.Null(sets.GetItem("Materials/Stone"));
        Assert.Equal(["Error: Material get fail :Materials/Stone"], game.Lines);
    }
}
