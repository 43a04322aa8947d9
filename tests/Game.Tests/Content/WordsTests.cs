/*
 * Checks the Chinese texts that the player reads against the tables that use them: names, wording,
 * marks, layout and fonts. A game is started for each test, and the static Tables and Texts are
 * read while it runs. Most tests filter rows down to the offenders and assert that none is left,
 * so a failure lists the names or keys to mend. Wording tests go through AssertNone, which takes
 * one pattern for keys and one for stray words. Layout tests put each text into a label copied
 * from the real templates and measure it with LinesOf.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>Names and rule texts as the player reads them.</summary>
public sealed class WordsTests : IDisposable
{
    /// <summary>
    /// Ids below it are tested as heroes' cards and ids above it as monsters' cards.
    /// </summary>
    private const int FirstMonsterCard = 90000;
    /// <summary>
    /// Both ends of the range belong to it: 910000 and 989999 are tested as monsters' buffs.
    /// </summary>
    private const int FirstMonsterBuff = 910000;
    private const int LastMonsterBuff = 989999;
    private const float SlipWidth = 190;

    /// <summary>
    /// Language names of buffs that are checked with the monsters' signs although the id range need
    /// not cover them.
    /// </summary>
    private static readonly string[] SignsOfEitherSide =
        ["buff_shield", "buff_poison", "buff_strength", "buff_burning", "buff_limp", "buff_opening", "buff_pins"];

    /// <summary>
    /// xUnit builds the class anew for each test case, so each row of InlineData plays in a game of
    /// its own, which Dispose ends.
    /// </summary>
    private readonly PlayedGame game = new("EmptyScene");

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static Dictionary<string, string> Texts => LocalizationManager.Instance.Dict;

    public void Dispose() => game.Dispose();

    /// <summary>Rows that name the same text are one thing: a monster's twin, a rune and its buff, a card and its infused forms.</summary>
    [Fact]
    public void No_two_things_share_a_name_but_a_card_and_the_buff_that_it_leaves()
    {
        // Later levels and affixed forms are left out, since they may repeat the name. The set
        // holds text keys, so rows that point to one key count once.
        var cards = Tables.GetAllCard()!.Values
            .Where(static card => card.preLvCard == 0 && card.AffixType == 0)
            .Select(static card => card.name).ToHashSet();
        var buffs = Tables.GetAllBuff()!.Values.Select(static buff => buff.languageName).ToHashSet();
        // A key counts as a name only if its description exists too: "rune_x" is taken when
        // "rune_x_desc" is there, while "rune_x_desc" itself would need "rune_x_desc_desc".
        var others = Texts.Keys
            .Where(static key => Regex.IsMatch(key, "^(rune|skill|potion)_") && Texts.ContainsKey(key + "_desc"))
            .ToHashSet();

        // Cards and buffs are each joined with the other things but not with one another, which is
        // what lets a card and its buff share a name.
        Assert.Empty(Namesakes(cards.Union(others)).Concat(Namesakes(buffs.Union(others))));

        // Groups different keys by the text they lead to. If "rune_a" and "skill_b" both read the
        // same, the result holds "rune_a skill_b". Keys without a text are passed over.
        static IEnumerable<string> Namesakes(IEnumerable<string> keys) =>
            keys.Where(Texts.ContainsKey)
                .GroupBy(static key => Texts[key])
                .Where(static same => same.Count() > 1)
                .Select(static same => string.Join(' ', same));
    }

    /// <summary>
    /// Each row gives a pattern that must not occur and the wording that the failure message
    /// proposes. A rule with "三成" is caught by the row of "[一二两三四五六七八九]成", and the message asks for
    /// "N%".
    /// </summary>
    [Theory]
    [InlineData("(^|。)烧毁。", "打出后烧毁")]
    [InlineData("追加|对敌人造成|对它造成", "造成, 再造成")]
    [InlineData("燃烧|附加", "使敌人灼烧N层")]
    [InlineData("共[两三四五六七]次|生效两次|伤害[0-9]次|造成[0-9]次", "，共N次")]
    [InlineData("获得[^，。]*点行动点|多[^，。]*点行动点|[0-9}]个行动点", "行动点+N")]
    [InlineData("[红蓝紫绿金灰]色卡?牌", "红牌")]
    [InlineData("起手必有|开局必在", "必起手")]
    [InlineData("放进手牌|来到[^，。]*手牌", "将N张…加入手牌")]
    [InlineData("这场战斗中，|这回合|如果", "此后, 本回合, 若")]
    [InlineData("躲闪|躲开", "闪避率")]
    [InlineData("[一二两三四五六七八九]成", "N%")]
    [InlineData("失去全部|全部失去", "耗尽, 全部散去")]
    [InlineData("每出[0-9红蓝紫绿金元]|每次出牌", "每打出1张牌")]
    [InlineData("此后(每?回合|自己的回合)开始时", "此后每回合")]
    [InlineData("自己的回合", "回合开始时, 回合结束时")]
    [InlineData("(^|[，。；])((敌人)?(没?有|已经)[^，。；]{1,4}|装满|空环|纯色|杂色)时，", "若…，")]
    public void Rules_use_one_word_for_one_thing(string stray, string word) =>
        AssertNone("^((card|soul|buff|rune|skill|potion)_.*_desc$|word_)", stray, word);

    /// <summary>
    /// An empty key pattern matches every key, so these rows search all texts, and those with
    /// "^story_" only the stories.
    /// </summary>
    [Theory]
    [InlineData("", "卡牌", "牌")]
    [InlineData("", "英雄", "主角")]
    [InlineData("", "篝火", "营火")]
    [InlineData("^story_", "敌人", "怪物")]
    [InlineData("^story_.*_desc$", "[一二两三四五六七八九]成", "N%")]
    public void Other_texts_use_the_words_of_the_rules(string keys, string stray, string word) => AssertNone(keys, stray, word);

    /// <summary>The player reads them beside the monster, where "oneself" and "the enemy" would be the wrong way round.</summary>
    [Fact]
    public void The_signs_of_monsters_speak_to_the_player()
    {
        // The id range or the listed name is enough to bring a buff in.
        var signs = Tables.GetAllBuff()!.Values.Where(static buff =>
            buff.id is >= FirstMonsterBuff and <= LastMonsterBuff || SignsOfEitherSide.Contains(buff.languageName));

        Assert.DoesNotContain(signs, static buff => Regex.IsMatch(Texts.GetValueOrDefault(buff.des, ""), "自己|敌人"));
    }

    /// <summary>Whoever steals the card leaves them too. Then "you" and "it" would be the wrong way round.</summary>
    [Fact]
    public void The_signs_that_monsters_cards_leave_read_right_on_either_side()
    {
        // Follows each monster's card to its intentions and keeps all values after a function word
        // with AddBuff or SetBuff in it. They stay strings, which is why the buff ids are turned
        // into strings to be looked up.
        var left = Tables.GetAllCard()!.Values.Where(static card => card.id > FirstMonsterCard)
            .SelectMany(static card => card.Intentions.ToParaList('|').ConvertAll(Tables.GetIntention))
            .SelectMany(static intention =>
                intention is { functions: [var word, .. var values] } && Regex.IsMatch(word, "(Add|Set)Buff") ? values : [])
            .ToHashSet();
        var signs = Tables.GetAllBuff()!.Values.Where(buff => left.Contains($"{buff.id}"));

        Assert.Empty(signs
            .Where(static buff => Regex.IsMatch(Texts.GetValueOrDefault(buff.des, ""), "[你它]"))
            .Select(static buff => buff.name));
    }

    /// <summary>The player reads them in the monster's hand and, once stolen, in his own.</summary>
    [Fact]
    public void The_cards_of_monsters_read_right_in_either_hand()
    {
        var cards = Tables.GetAllCard()!.Values.Where(static card => card.id > FirstMonsterCard);

        Assert.DoesNotContain(cards, static card => Texts.GetValueOrDefault(card.desc, "").Contains("敌人", StringComparison.Ordinal));
    }

    [Fact]
    public void A_card_names_its_marks()
    {
        // Text and flag must agree both ways: a card that promises a mark it lacks fails, and so
        // does one that has the mark but does not say it.
        Assert.DoesNotContain(Tables.GetAllCard()!.Values, static card =>
            Says(card, "打出后烧毁") != (card.isExile == 1)
            || Says(card, "必起手") != (card.isInherentCard == 1)
            || Says(card, "下回合回到手牌") != (card.isRecycle == 1));

        static bool Says(NewCard card, string mark) => Texts.GetValueOrDefault(card.desc, "").Contains(mark, StringComparison.Ordinal);
    }

    [Fact]
    public void The_rules_of_a_heros_card_fit_four_lines_without_shrinking()
    {
        // One copy of the face serves all cards, so each card has to be shown before its rules are
        // measured.
        var face = Templates.Current.Find("UI/Parts/CardFace")!.Copy().Get<CardFace>()!;
        var wordy = Tables.GetAllCard()!.Values.Where(card =>
        {
            // LinesOf must run before the height is read, because it turns automatic sizing off.
            // The height is then that of the unshrunk text, and four lines that are too tall fail
            // as well.
            face.Show(card);
            return card.id < FirstMonsterCard
                && (LinesOf(face.Rules, face.Rules.Bounds.Width) > 4 || face.Rules.Layout.ContentSize.Y > face.Rules.Bounds.Height);
        });

        Assert.Empty(wordy.Select(static card => card.name));
    }

    [Fact]
    public void A_card_explains_no_more_words_than_it_has_slips_for()
    {
        // The limit is counted on the template, so it moves with the number of panels there.
        int slips = Templates.Current.Find("UI/Parts/Card")!.Copy().Get<CardItem>()!._extraDescPanel.Count;

        Assert.Empty(Tables.GetAllCard()!.Values.Where(card => card.ExtraDescChList().Count > slips).Select(static card => card.name));
    }

    /// <summary>Who is offered it may never have seen the other. A choice shows its cards anyway.</summary>
    [Fact]
    public void A_card_that_makes_another_explains_that_one()
    {
        var cards = Tables.GetAllCard()!;

        // A card that makes nothing is passed over. For one that makes several, it is enough that
        // one of them bears its own name or is explained.
        Assert.Empty(cards.Values
            .Where(card => card.id < FirstMonsterCard && MadeBy(card) is { Length: > 0 } made
                && !made.Any(other => other == Texts[card.name] || Explains(card, other)))
            .Select(static card => card.name));

        // Splits each value of a Create function at '-' and keeps the numbers that are card ids:
        // "101-102" gives the names of cards 101 and 102.
        string[] MadeBy(NewCard card) =>
        [
            .. card.Intentions.ToParaList('|').ConvertAll(Tables.GetIntention)
                .SelectMany(static intention =>
                    intention is { functions: [var word, .. var values] } && word.StartsWith("Create", StringComparison.Ordinal)
                        ? values
                        : [])
                .SelectMany(static value => value.ToIntList('-')).Where(cards.ContainsKey).Select(id => Texts[cards[id].name]),
        ];

        // The part of a note before the full-width colon is the word it explains. It fits when the
        // other card's name contains it, so the name may be longer than the word.
        static bool Explains(NewCard card, string other) =>
            card.ExtraDescChList().Exists(note => other.Contains(note.Split('：')[0], StringComparison.Ordinal));
    }

    [Fact]
    public void The_explanation_of_a_word_fits_three_lines_of_its_slip()
    {
        var card = Templates.Current.Find("UI/Parts/Card")!.Copy();
        var slip = card.Find("ExtraText/Panel0/Text")!.Get<Label>()!;
        var wordy = Texts.Where(text =>
        {
            // The text is measured after Emphasize, so whatever that changes counts towards the
            // lines.
            slip.Layout.Text = CardText.Current.Emphasize(text.Value);
            return text.Key.StartsWith("word_", StringComparison.Ordinal) && LinesOf(slip, SlipWidth) > 3;
        });

        Assert.Empty(wordy.Select(static text => text.Key));
    }

    /// <summary>What they lack comes from the system: in another hand, or as an empty box.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_games_own_fonts_have_every_sign_of_its_texts(bool isTraditional)
    {
        // Set before the fonts are asked for any width; the same flag picks the language file
        // below.
        Fonts.Current.IsTraditional = isTraditional;
        // Sources and templates are read whole along with the language file, since texts may stand
        // in them too. This needs the source tree at Repository.Root.
        var texts = new[] { "src/Game", "content/Templates" }
            .SelectMany(static folder =>
                Directory.EnumerateFiles(Path.Combine(Repository.Root, folder), "*.*", SearchOption.AllDirectories))
            .Where(static file => Path.GetExtension(file) is ".cs" or ".xml")
            .Select(File.ReadAllText)
            .Append(Resources.Current.Text(isTraditional ? "Language/zh-TR" : "Language/zh-CN"));
        // A sign counts as missing when either font gives it no width. Control characters such as
        // line breaks are left out.
        char[] missing = [.. texts.SelectMany(static text => text!).Distinct()
            .Where(static sign => sign >= ' '
                && (Fonts.Current.Get(Fonts.Serif).AdvanceOf(sign) == 0 || Fonts.Current.Get(Fonts.Sans).AdvanceOf(sign) == 0))];

        Assert.True(missing.Length == 0, $"scripts/fonts.sh adds these to the fonts: {new string(missing)}");
    }

    /// <summary>
    /// Both patterns are searched anywhere in key and value unless they carry anchors of their own.
    /// Each offender reads like "card_x_desc: write N%".
    /// </summary>
    private static void AssertNone(string keys, string stray, string word) => Assert.Empty(
        Texts.Where(text => Regex.IsMatch(text.Key, keys) && Regex.IsMatch(text.Value, stray)).Select(text => $"{text.Key}: write {word}"));

    /// <summary>
    /// Fixes the width and stops automatic sizing, so that long text wraps instead of shrinking.
    /// The label keeps both settings afterwards, so hand in a copy.
    /// </summary>
    private static int LinesOf(Label label, float width)
    {
        (label.Layout.AutoSizes, label.Layout.Width) = (false, width);
        return label.Layout.LineCount;
    }
}
