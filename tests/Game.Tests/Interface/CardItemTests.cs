/*
 * Tests one card made from its prefab: its large view, its locked look and its animations. The
 * constructor opens a `Panel`, puts the card on it and gives it half a second, so a window always
 * lies beneath whatever a test opens. Closing the large view must bring back that `Panel`, which
 * is how the tests tell one closed window from two. Ends of animations are counted through the
 * callback handed to the card.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class CardItemTests : IDisposable
{
    private readonly PlayedGame game = new("EmptyScene");
    private readonly NewCard row = SampleCards.Wordy;
    private readonly CardItem card;

    public CardItemTests()
    {
        var sheet = PlayedGame.Windows.showPopupWindow<Panel>()!;
        card = Templates.Current.Find("UI/Prefab/PopWindow/CardPrefab")!.Make("Shown", sheet.Object).Get<CardItem>()!;
        card.ShowCard(row.id);
        game.Wait(0.5);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_large_view_explains_the_last_form_and_takes_one_press_of_the_back_key()
    {
        game.DoubleClick("Shown");
        var forms = PlayedGame.Windows.Find<UICardDetailPanel>()!.Object.GetAllBelow<CardItem>();
        Assert.Equal([row.id, row.nextLvCard], forms.Select(static form => form._thiscardID));
        // Only the last form carries explanations, at most the first three of its list, each with
        // its rule words emphasized.
        Assert.Empty(Explanations(forms[0]));
        Assert.Equal(forms[1]._card!.ExtraDescChList().Take(3).Select(CardText.Current.Emphasize), Explanations(forms[1]));

        // The first press may close the large view only. If it also reached the window below, the
        // `Panel` would be gone here already.
        game.Play("key Escape");
        Assert.IsType<Panel>(PlayedGame.Windows.GetTopWindow());
        game.Play("key Escape");
        Assert.Equal(0, PlayedGame.Windows.Count);

        static IEnumerable<string> Explanations(CardItem form) =>
            form.Object.Find("ExtraText")!.GetAllBelow<Label>().Select(static text => text.Text);
    }

    [Theory]
    [InlineData("UICardDetailPanel/Cards")]
    [InlineData("UICardDetailPanel/Hint")]
    public void A_click_anywhere_closes_the_large_view(string place)
    {
        game.DoubleClick("Shown");
        game.Wait(0.4);
        var target = InputScript.Find(place)!;
        // For the row of cards the click goes to its first card, and the hint, if it has no
        // children, is clicked itself. A card must therefore not swallow the click.
        game.Click(InputScript.PlaceOf(target.ChildCount > 0 ? target.Child(0) : target)!.Value);
        Assert.IsType<Panel>(PlayedGame.Windows.GetTopWindow());
    }

    [Fact]
    public void A_locked_card_is_grey_until_another_is_shown()
    {
        // Locking twice checks that a repeated lock can still be undone by a single `ShowCard`,
        // which has to leave the images without a material.
        card.ShowLock(row.id, needLockDes: true, HideDes: false);
        card.ShowLock(row.id, needLockDes: true, HideDes: false);
        Assert.All(card.CardSprite!.GetAllBelow<Image>(), static image => Assert.Equal(1, image.Material!.Gray));
        card.ShowCard(row.id);
        Assert.All(card.CardSprite.GetAllBelow<Image>(), static image => Assert.Null(image.Material));
    }

    [Theory]
    [InlineData("upgrade", 2.1)]
    [InlineData("delete", 1.2)]
    [InlineData("lift and delete", 1.5)]
    public void An_animation_reports_its_end_once(string animation, double seconds)
    {
        int ends = 0;
        if (animation == "upgrade")
        {
            card.Upgrade(row.nextLvCard, Vector2.Zero, () => ends++);
        }
        else
        {
            card.Delete(Vector2.Zero, animation != "delete", () => ends++);
        }

        // Looks just before and just after the expected end. For the upgrade these are 2.05 and
        // 2.2 seconds: no end reported yet but the new card already in place, then exactly one
        // report. A deleted card keeps its id.
        game.Wait(seconds - 0.05);
        Assert.Equal((0, animation == "upgrade" ? row.nextLvCard : row.id), (ends, card._thiscardID));
        game.Wait(0.15);
        Assert.Equal(1, ends);
        Assert.Empty(game.Faults);
    }
}
