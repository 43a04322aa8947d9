/*
 * Builds object trees from XML templates and checks the result down to references, events and
 * sizes. Load serves three templates from memory and registers this assembly's component classes,
 * so that Window and Probe below can be written as elements. The first test makes the window,
 * copies the live tree and runs the same Check on both; the second gives Templates.Check faulty
 * texts and expects one problem with its line. Both need an entered GameContext, because Load
 * works on Templates.Current.
 */
namespace Dusmere.Engine.Tests.Interface;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Xunit;

public sealed class TemplateTests
{
    /// <summary>
    /// What a user of the panel writes inside it lands in Content, which is marked as the slot, and
    /// the user reaches the part Close by name, as in Close.text.
    /// </summary>
    private const string Panel = """
        <Object size="400 300">
          <Probe name="Close" anchor="top-right" pos="-10 -10" size="40"/>
          <Object name="Content" anchor="stretch" margin="20 60 20 20" slot="true"/>
        </Object>
        """;

    /// <summary>
    /// References find One and Two by name although they end up inside Panel/Content. The Window
    /// within Two has no name and becomes a component of Two itself, so Two's event finds its Told
    /// before that of the outer window.
    /// </summary>
    private const string Window = """
        <Window anchor="stretch" title="@Panel/Close" rows="@One; @Two">
          <Common.Panel name="Panel" width="500" Close.text="x" Close.pressed="Shut">
            <Probe name="One" pressed="Pick(3)" number="7"/>
            <Probe name="Two" active="false" valued="Told">
              <Window number="5"/>
            </Probe>
          </Common.Panel>
          <prices what="gold" much="12"/>
          <prices what="dust" row="@Two"/>
        </Window>
        """;

    [Fact]
    public void A_window_is_written_with_parts_references_and_wired_events()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var templates = Load();
        var made = templates.Find("ui/WINDOW")!.Copy();
        Check(made);
        Assert.Equal("Window(Clone)", made.Name);

        // A copy of the live tree stands on its own: its references and events stay inside it.
        made.Get<Window>()!.Number = 9;
        var copy = made.Copy();
        // The first tree goes before the copy is checked, so a reference or event that still led
        // into it would show.
        made.DestroyNow();
        // The copy takes the live value, which the template does not contain.
        Assert.Equal(9, copy.Get<Window>()!.Number);
        Check(copy);
        // Given itself as the argument, the tree is copied with its Panel alone and not with the
        // copy being made.
        Assert.Equal(1, copy.Copy(copy).ChildCount);

        static void Check(SceneObject made)
        {
            var window = made.Get<Window>()!;
            Assert.True(window.SawAllWhenCreated);
            Assert.Same(made.Find<Probe>("Panel/Close"), window.Title);
            Assert.Equal("x", window.Title!.Text);
            Assert.Equal([made.Find("Panel/Content/One")!, made.Find("Panel/Content/Two")!], window.Rows!.Select(row => row.Object));
            Assert.Equal(["gold 12 ", "dust 0 Two"], window.Prices.Select(price => $"{price.What} {price.Much} {price.Row?.Name}"));
            // Check runs on the tree and on its copy, so calls noted earlier must not count.
            window.Calls.Clear();
            window.Title.Pressed.Invoke();
            window.Rows![0].Pressed.Invoke();
            // Pick gets the 3 written in the template, while Told below gets the 4 that the event
            // is invoked with.
            Assert.Equal(["shut", "pick 3"], window.Calls);
            window.Rows![1].Valued.Invoke(4);
            Assert.Equal(["told 4"], window.Rows[1].Object.Get<Window>()!.Calls);
            Assert.Equal(new Vector2(500, 300), made.Find("Panel")!.Rect!.Size);
            // The margins take 20 + 20 from the width of 500 and 60 + 20 from the height of 300.
            Assert.Equal(new Vector2(460, 220), made.Find("Panel/Content")!.Rect!.Size);
            // The panel's corner is at 250, 150 from its middle, and pos moves Close in by 10 both
            // ways.
            Assert.Equal(new Vector3(240, 140, 0), made.Find("Panel/Close")!.LocalPosition);
        }
    }

    [Theory]
    [InlineData("<Windo/>", 1, "There is no component class \"Windo\".")]
    [InlineData("<Window>\n  <Probe name=\"A\" number=\"x\"/></Window>", 2, "\"x\" is no Int32.")]
    [InlineData("<Window title=\"@A\"/>", 1, "There is no object \"@A\".")]
    [InlineData("<Window>\n<Probe name=\"A\" pressed=\"Shot\"/></Window>", 2,
        "No object around it has a public method \"Shot\" that fits.")]
    [InlineData("<Window>\n\n<Common.Pane name=\"A\"/></Window>", 3, "There is no template \"Common/Pane\".")]
    [InlineData("<Window>\n<Common.Panel Clos.text=\"A\"/></Window>", 2, "Common.Panel has no \"Clos\".")]
    [InlineData("<Window>\n<Probe anchor=\"up\" name=\"A\"/></Window>", 2, "\"up\" is no anchor")]
    [InlineData("<Window><Common.Loop/></Window>", 1, "Template \"Common/Loop\" contains itself.")]
    [InlineData("<Window>\n<A></Window>", 2, "The 'A' start tag")]
    public void Mistakes_are_told_with_their_place(string text, int line, string message)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        // One mistake must give one problem. Its message is compared by its beginning, since some
        // go on, such as the XML reader's about the open tag.
        var problem = Assert.Single(Load().Check(new TemplateFile("Test.xml", text)));
        Assert.Equal(line, problem.Line);
        Assert.StartsWith(message, problem.Message);
    }

    private static Templates Load()
    {
        var files = new Dictionary<string, string>(System.StringComparer.OrdinalIgnoreCase)
        {
            ["Templates/Common/Panel"] = Panel,
            ["Templates/UI/Window"] = Window,
            ["Templates/Common/Loop"] = "<Object><Common.Loop/></Object>",
        };
        var templates = Templates.Current;
        templates.Read = path =>
        {
            // Looks up the key as it is spelled in the dictionary, so that the file name keeps its
            // own case even when "ui/WINDOW" was asked for. Null tells that there is no such
            // template.
            string? known = files.Keys.FirstOrDefault(key => key.Equals(path, System.StringComparison.OrdinalIgnoreCase));
            return known is null ? null : new TemplateFile($"content/{known}.xml", files[known]);
        };
        templates.AddClasses(typeof(Window).Assembly);
        return templates;
    }
}

public sealed class Window : Component
{
    public int Number;

    public Probe? Title { get; set; }

    public List<Probe>? Rows { get; set; }

    public Price[] Prices { get; set; } = [];

    [NotAuthored]
    public List<string> Calls { get; } = [];

    public bool SawAllWhenCreated { get; private set; }

    public void Shut() => Calls.Add("shut");

    public void Pick(int number) => Calls.Add($"pick {number}");

    public void Told(int value) => Calls.Add($"told {value}");

    /// <summary>
    /// True if the children were there already when OnCreated ran. The Window on Two has no Panel
    /// below it and passes by its name.
    /// </summary>
    protected override void OnCreated() => SawAllWhenCreated = Object.Find("Panel/Content/Two") is not null || Object.Name == "Two";
}

public sealed class Probe : Component
{
    public int Number { get; set; }

    public string Text { get; set; } = "";

    /// <summary>
    /// Has no setter: a template adds its listener to the list that is already there.
    /// </summary>
    public EventList Pressed { get; } = new();

    public EventList<int> Valued { get; } = new();
}

/// <summary>
/// Not a component but a plain value made from a prices element; what is not written keeps its
/// default, so "dust" has Much 0 and "gold" no Row.
/// </summary>
[Authored]
public sealed class Price
{
    public string What { get; set; } = "";

    public int Much { get; set; }

    public Probe? Row { get; set; }
}
