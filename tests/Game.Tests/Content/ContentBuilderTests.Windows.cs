/*
 * Checks that the builder compares styles, templates and the C# code of a window with each other
 * and with the texts, tables and sounds. One test plants the slips in a small set of files, builds
 * it once and expects precisely those errors, matched by file, line and a piece of the message.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Xunit;

public sealed partial class ContentBuilderTests
{
    [Fact]
    public void Every_slip_in_a_window_is_refused_at_its_line()
    {
        Write("Language/zh-CN/a.txt", "Hello = \"你好\"");
        Write("Tables/SoundEffect.yaml", "1: { soundKey: Button, soundResource: Button }");
        Write("Sprites/_shared/palette.yaml", "red: \"#B24A3F\"");
        Write("Styles.xml", """<Styles><style name="loud" fontSize="40" color="$red-dark"/></Styles>""");
        Write("Templates/Parts/Board.xml",
            """<UIBillboard title="@Title"><Label name="Title" style="loud" color="$red 0.5"/></UIBillboard>""");
        Write("Templates/Notice.xml", """
            <Parts.Board content="@Words">
              <LocalizedText name="Words" key="Helo"/>
              <Label name="Loud" style="lout"/>
              <Label name="Red" color="$rde"/>
              <Button name="Knob"><ClickSound sound="Buton"/></Button>
            </Parts.Board>
            """);
        // The leading ".." leaves content for the src folder beside it, where the builder reads
        // game code. The GetString of Preferences and the call in the comment look like uses of a
        // text but must raise no error.
        Write("../src/Game/Boxes/UIBillboard.cs", """
            public sealed class UIBillboard {
                Object.Need<Label>("Title").Text = texts.GetString("Hello") + Preferences.Current.GetString("stored");
                Object.Need<Label>("Heading").Text = texts.GetString(isLate ? "Hello" : "Night");
                row.Find("Knob"); row.Find<Label>("Knob");
                AudioManager.Shot("Thud"); tables.GetSoundEffects("Button");
                AudioManager.Shot(e.Touch switch { Touch.Hard => "Crack", _ => "Rustle" });
                // texts.GetString("OnlyTalkedAbout")
            """);

        // Cuts the folders off: the first colon ends the path, and the last slash before it begins
        // the file name, so the slash in a message like "FX/Button" does no harm.
        string[] errors = [.. Build().Errors.Select(error => error[(error.LastIndexOf('/', error.IndexOf(':')) + 1)..])];

        (string Place, string Says)[] slips =
        [
            ("SoundEffect.yaml:1", "no sound \"FX/Button\""),
            ("Notice.xml:1", "UIBillboard needs \"BtnClose\""),
            ("Notice.xml:2", "no text \"Helo\""),
            ("Notice.xml:3", "no style \"lout\""),
            ("Notice.xml:4", "no colour \"$rde\""),
            ("Notice.xml:5", "soundKey \"Buton\""),
            ("UIBillboard.cs:3", "no child \"Heading\""),
            ("UIBillboard.cs:3", "no text \"Night\""),
            ("UIBillboard.cs:4", "no child \"Knob\" with a Label"),
            ("UIBillboard.cs:5", "no sound \"FX/Thud\""),
            ("UIBillboard.cs:6", "no sound \"FX/Crack\""),
            ("UIBillboard.cs:6", "no sound \"FX/Rustle\""),
        ];
        Assert.All(slips, slip => Assert.Contains(errors, error => error.StartsWith(slip.Place) && error.Contains(slip.Says)));
        // Equal counts rule out errors that nobody expected; on failure the message lists what
        // came.
        Assert.True(errors.Length == slips.Length, string.Join('\n', errors));
    }
}
