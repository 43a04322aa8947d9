/*
 * Checks that card texts are filled in, broken into lines and explained correctly, and that they
 * fit the printed face. The first test sends the whole card table through one `CardFace` in two
 * languages and measures the laid out labels. The others put their own entries into the language
 * dictionary and ask `CardText` directly, stripping the markup before they compare. `CardText` and
 * the dictionary belong to the running game, so each test starts one first.
 */
namespace Dusmere.Game.Tests.Interface;

using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class CardFaceTests
{
    /// <summary>Where the seam along the paper's upper edge ends, below the top of the face: card.svg draws it.</summary>
    private const float SeamEnd = 213.75f / 340 * CardFace.Height;

    [Theory]
    [InlineData(SystemLanguage.Chinese)]
    [InlineData(SystemLanguage.ChineseTraditional)]
    public void Every_card_fits_its_face_with_all_its_numbers_filled_in(SystemLanguage language)
    {
        using var game = new PlayedGame("EmptyScene", language);
        var face = Templates.Current.Find("UI/Parts/CardFace")!.Copy().Get<CardFace>()!;
        Assert.All(ConfigureManager.Instance.newCardConfig.Values, card =>
        {
            face.Show(card);
            Assert.DoesNotContain('{', face.Rules.Text);
            foreach (var label in (Label[])[face.Title, face.Rules])
            {
                (label.Layout.Width, label.Layout.Height) = (label.Bounds.Width, label.Bounds.Height);
                // The layout was just given the label's own width and height, so the text wraps as
                // it would on the card. One unit of overhang is allowed for rounding.
                Assert.True(
                    label.Layout.ContentSize.X <= label.Bounds.Width + 1 && label.Layout.ContentSize.Y <= label.Bounds.Height + 1,
                    $"{card.id}: {label.Text}");
            }

            var rules = face.Rules.Object;
            // Distances here run downwards from the top edge of the face. The text is centred in
            // its box, so half of the unused height comes on top: a box 100 high with 60 of text
            // starts 20 below its own edge.
            float boxTop = face.Object.Rect!.Max.Y - rules.LocalPosition.Y - rules.Rect!.Max.Y;
            float top = boxTop + ((rules.Rect.Height - face.Rules.Layout.ContentSize.Y) / 2);
            Assert.True(top >= SeamEnd, $"{card.id} is printed into its seam at {top}: {face.Rules.Text}");
        });
    }

    [Fact]
    public void Each_effect_has_its_line_and_a_rule_word_goes_to_the_next_in_one_piece()
    {
        using var game = new PlayedGame("EmptyScene");
        // The places count from 1: "6;12" puts 6 into {1} and 12 into {2}.
        LocalizationManager.Instance.Dict["rules"] = "造成{1}点伤害。一二三四五六七八眩晕值+{2}。";
        string rules = CardText.Current.Rules(new NewCard { desc = "rules", SavedValues = "6;12" });
        Assert.Equal("造成6点伤害\n一二三四五六七八眩晕值+12", Regex.Replace(rules, "<[^>]*>", ""));

        // There would be room for two of the word's three signs.
        var layout = new TextLayout { Text = rules.Split('\n').Last(), FontSize = 10 };
        // Eight signs of size 10 take 80 of the 105. The word needs 30 where 25 are left, so it
        // moves down whole and the widest line stays 80.
        Assert.Equal(80, layout.Measure(atWidth: 105).X, 0.5);
    }

    [Fact]
    public void A_text_explains_each_of_its_rule_words_once()
    {
        using var game = new PlayedGame("EmptyScene");
        LocalizationManager.Instance.Dict["word_crease"] = "折角：翻到这里，弃1张牌。";
        // The word occurs twice in the text, but its meaning may come only once.
        string meaning = CardText.Current.Explain("折角2次，再折角1次。获得7层护甲。");
        Assert.Equal("折角：翻到这里，弃1张牌。", Regex.Replace(meaning, "<[^>]*>", ""));
    }
}
