/*
 * Measures whether texts and controls fit their places and the screen, in both forms of Chinese
 * and on many screen sizes. Each test brings up windows, cards or runes and hands their root
 * object to Check, which settles the layout and looks at every label and control below it. Check
 * does not fail by itself but adds a line to faults, and each test asserts at its end that the set
 * is empty, so one run reports everything that does not fit.
 */
namespace Dusmere.Game.Tests.App;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class TextsFitTests
{
    /// <summary>16:9 at its smallest and largest, 4:3, 16:10 and 21:9.</summary>
    private static readonly (int Width, int Height)[] Sizes =
        [(960, 540), (2560, 1440), (960, 720), (1920, 1440), (1280, 800), (1260, 540), (2560, 1080)];

    /// <summary>Windows grow with the screen, so that only its shape counts: the usual one, the highest and the widest.</summary>
    private static readonly (int Width, int Height)[] Shapes = [(960, 540), (1920, 1440), (2560, 1080)];

    /// <summary>
    /// A set, because the same fault would otherwise be listed for each step at which it is seen.
    /// </summary>
    private readonly HashSet<string> faults = [];

    public static TheoryData<SystemLanguage> Languages => [SystemLanguage.Chinese, SystemLanguage.ChineseTraditional];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_window_fits_every_screen(SystemLanguage language)
    {
        // Samples are grouped by stage so that one game serves all windows of a stage; it is
        // disposed before the next one starts.
        foreach (var samples in WindowSamples.All().GroupBy(static sample => sample.Stage))
        {
            using var game = PlayedGame.On(samples.Key, language);
            foreach ((int width, int height) in Repeats.Of(Sizes, quick: Shapes))
            {
                Screen.Current.Resize(width, height);
                // Gives the game time to take in the new size before the first window opens on it.
                game.Wait(0.1);
                foreach (var sample in samples)
                {
                    var window = sample.Open();
                    // Windows get longer than tips to finish opening; one measured halfway through
                    // its movement could seem to leave the screen.
                    game.Wait(sample.IsTip ? 0.5 : 1.5);
                    Check(window.Object);
                    window.Close();
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>What only shows on the way, while the player pulls at the window's corner.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void The_first_evening_fits_every_screen(SystemLanguage language)
    {
        using var game = new PlayedGame(language: language);
        // Each entry is a script that goes on from where the one before it stopped, so their order
        // is fixed. The six waits of 4.3 seconds look into the film at several points. The last
        // entry picks the language not in use, as only that leads through the clouds.
        string[] way =
        [
            "until Progress",
            "until UIStartGameMovie\nwait 2",
            .. Enumerable.Repeat("wait 4.3", 6),
            "key Escape\nwait 1.5",
            "tap UIMainMenu/BtnStart\nwait 2",
            "tap BtnSet\nwait 0.5\ntap UISetting/BtnLanguage",
            $"tap Languages/{(language == SystemLanguage.Chinese ? SystemLanguage.ChineseTraditional : SystemLanguage.Chinese)}\n"
                + "until Cloud/Line\nwait 0.72",
        ];
        foreach (string step in way)
        {
            game.Play(step);
            foreach ((int width, int height) in Sizes)
            {
                Screen.Current.Resize(width, height);
                game.Host.Frame();
                // Checks every canvas present and not a chosen window, for at these moments it is
                // not known what is on the screen. Those in the world are left out, as they are
                // not laid out to the screen.
                GameLoop.Current.Scenes.FindAll<Canvas>()
                    .Where(static canvas => !canvas.IsInWorld)
                    .ToList().ForEach(canvas => Check(canvas.Object));
            }

            // Goes back to one fixed size, so that every step is played under the same conditions
            // whatever size was checked last.
            Screen.Current.Resize(1136, 640);
            game.Host.Frame();
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_card_fits_its_large_view_and_has_its_pictures(SystemLanguage language)
    {
        using var game = new PlayedGame("EmptyScene", language);
        foreach (var card in SampleCards.All)
        {
            var panel = PlayedGame.Windows.showPopupWindow<UICardDetailPanel>()!;
            panel.Show(card.id);
            game.Wait(0.25);
            Check(panel.Object);
            panel.Close();
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        // Beyond the fit, nothing may have been logged while the cards were shown, such as a
        // picture that was not found.
        Assert.Empty(game.Faults);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_rune_fits_a_level_that_offers_it(SystemLanguage language)
    {
        using var game = PlayedGame.On(SampleStage.Run, language);
        var window = WindowSamples.Find(nameof(UIPlayerUpdateAwardPanelSelectSkill))!.Open();
        game.Wait(1);
        var slips = window.Object.GetAllBelow<UpdateAwardItem>();
        // Deals out the runes in hands as large as the window's number of slips: with 3 slips and
        // 8 runes that makes 3, 3 and 2. Chunk throws on a size of 0, so the window must have
        // slips.
        foreach (var runes in ConfigureManager.Instance.runeConfig.Values.Chunk(slips.Count))
        {
            // Zip stops at the shorter side; in a last, smaller hand the remaining slips keep the
            // runes from before, which have been checked already.
            foreach (var (rune, slip) in runes.Zip(slips))
            {
                slip.ShowItem(rune);
            }

            Check(window.Object);
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// Tells whether both corners of the rectangle fall on the screen as its own camera sees them.
    /// True also stands for targets that are not judged at all.
    /// </summary>
    private static bool IsOnScreen(SceneObject target)
    {
        // What can be scrolled to, or is not drawn, may lie anywhere.
        if (target.Rect is not { } place || Picking.CameraOf(target) is not { } camera || target.Parent?.GetAbove<ScrollView>() is not null)
        {
            // The search for a scroll view begins at the parent, so the view itself is still
            // judged while its content is not.
            return true;
        }

        // Corners go from the object's own space to the world and then to pixels. One pixel of
        // tolerance absorbs rounding: at a width of 960, x may lie between -1 and 961.
        return new[] { place.Min, place.Max }
            .Select(corner => camera.WorldToScreen(target.ToWorld(new Vector3(corner, 0))))
            .All(static point => point.X >= -1 && point.Y >= -1
                && point.X <= Screen.Current.Width + 1 && point.Y <= Screen.Current.Height + 1);
    }

    /// <summary>
    /// Looks at the whole tree below root: labels that are on and not empty are measured, and these
    /// and all controls must lie on the screen.
    /// </summary>
    private void Check(SceneObject root)
    {
        // Has to come first, since sizes changed by a new text or screen would otherwise still be
        // the old ones when they are measured.
        InterfaceLayout.Current.Settle();
        var labels = root.GetAllBelow<Label>().FindAll(static label => label.IsOn && label.Text.Length > 0);
        labels.ForEach(Check);
        foreach (var part in labels.Concat<Component>(root.GetAllBelow<Control>()).Where(static part => !IsOnScreen(part.Object)))
        {
            faults.Add($"{part.Object.FullPath} leaves a screen of {Screen.Current.Width} x {Screen.Current.Height}");
        }
    }

    /// <summary>
    /// Compares the space a text needs at its smallest with the space its label has, and notes
    /// texts that show their key instead of a translation.
    /// </summary>
    private void Check(Label label)
    {
        var place = label.Object.Rect!;
        // A label that fits its font may shrink down to MinFontSize, so only what is too large
        // even then is a fault; others are measured at their fixed size.
        var smallest = new TextLayout
        {
            Text = label.Text,
            Font = label.Font,
            FontSize = label.FitsFont ? label.MinFontSize : label.FontSize,
            LineSpacing = label.LineSpacing,
            CharacterSpacing = label.CharacterSpacing,
            Wraps = label.Wraps,
        };
        // A wrapping text is measured within the width of its label, which leaves the height to
        // decide; 0 sets no width for the others.
        var needed = smallest.Measure(label.Wraps ? place.Width : 0);
        // Two units are forgiven: in a place 100 wide, a text of 102 passes and one of 103 is a
        // fault.
        if (needed.X > place.Width + 2 || needed.Y > place.Height + 2)
        {
            faults.Add($"{label.Object.FullPath} \"{label.Text}\" needs {needed}, has {place.Width} x {place.Height}");
        }

        // Text equal to a non-empty key means that the lookup brought no translation.
        if (label is LocalizedText { Key.Length: > 0 } localized && localized.Text == localized.Key)
        {
            faults.Add($"{label.Object.FullPath} shows its key {localized.Key}");
        }
    }
}
