/*
 * Tests the row of offered cards, from the first tap to the state of the hand after the choice.
 * Most tests write card 2 with an effect that asks, play it by a drag and wait for the row, which
 * Play and Open do for them; others execute an effect directly, so that no card has to be played
 * first. The mouse is driven by scripts in which OfferN is the card at index N of the row. Settle
 * answers any choice still open, so a test that wants its own answer must give it before.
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

/// <summary>Choosing cards with the mouse.</summary>
public sealed class ChoiceTests : IDisposable
{
    private readonly CardTable table = new();

    private BattleView_SelectZone Row => table.Cards.Choice;

    public void Dispose() => table.Dispose();

    [Fact]
    public void One_card_too_many_drops_the_earliest_and_only_the_right_number_can_be_confirmed()
    {
        // Five cards are held and one is played, so four are offered.
        Open("DiscardCard;2");
        BattleData_Card[] offered = [.. Row.ShowingCardList.Select(card => card.CardData)];
        // One card of two is chosen, so the button must not close the row.
        table.Do("tap Offer0\ntap BtnEnsure");
        Assert.True(Row.IsOpen);

        // A third card pushes out Offer0, which was chosen first.
        table.Do("tap Offer1\ntap Offer2");
        Assert.Equal([false, true, true, false], Row.ShowingCardList.Select(card => card.Selected));
        // The second tap on Offer1 takes it back, leaving Offer2 and Offer3 as the choice.
        table.Do("tap Offer1\ntap Offer3");
        // The second click of the pair must not confirm anything more.
        table.Fight.Game.DoubleClick("BtnEnsure");
        table.Settle();

        // The first two cards weren't chosen in the end, so they are what is left.
        Assert.Equal(offered[..2], table.Hero.cardHands);
        table.AssertTrue();
    }

    [Fact]
    public void A_grown_card_is_offered_with_the_number_that_it_has_now()
    {
        Open("SearchCardFromDeck;1");
        var grown = Row.ShowingCardList[0];
        // Both the printed number and the saved value are changed while the card lies in the row;
        // the saved 9 must win over the printed 5.
        grown.CardData.config.CardfaceNum = 5;
        grown.CardData.SavedValue[1] = 9;
        table.Do("wait 0.05");

        Assert.Equal("9", grown.CardView.Face.Points.Text);
    }

    [Theory]
    [InlineData("DiscardCard;1", "7")]
    [InlineData("SearchCardFromDeck;1", "?")]
    public void A_card_of_the_hand_is_offered_with_its_number_there_and_none_with_a_printed_0(string choice, string points)
    {
        // The mark asks for a number on the face, but CardfaceNum stays 0. In the hand the 7 of
        // the damage is shown instead, and in the deck a question mark.
        table.Card(3, "Damage;7@Enemy").CardfaceMark = 1;
        table.Start([.. Enumerable.Repeat(3, 12)]);
        table.Settle();
        table.Fight.Battle.Logic.Execute(table.Hero.Effect(choice), table.Hero);
        table.UntilChoice();
        table.Do("wait 0.6");

        Assert.All(Row.ShowingCardList, card => Assert.Equal(points, card.CardView.Face.Points.Text));
    }

    [Fact]
    public void A_long_row_is_moved_by_dragging_the_wheel_and_its_piles_without_choosing()
    {
        Open("SearchCardFromDeck;1");
        // Of 20 cards five were drawn, so 15 are offered and the last is Offer14.
        var last = Row.ShowingCardList[^1].CardData;
        // Dragging and the wheel only move the row. The tap then falls on a card that lies in a
        // pile by now, which brings it forth and doesn't choose it.
        table.Do("drag Offer7 -364 0\nwait 0.4\nwheel Offer8 -1\nwait 0.4\ntap Offer3\nwait 0.4");
        Assert.False(Row.IsValid);

        // Two drags bring the end of the row within reach; there one tap is enough to choose.
        table.Do("drag Offer6 -900 0\nwait 0.4\ndrag Offer12 -400 0\nwait 0.4\ntap Offer14\ntap BtnEnsure");
        table.Settle();
        Assert.Contains(last, table.Hero.cardHands);
        table.AssertTrue();
    }

    [Fact]
    public void The_end_of_the_longest_row_stays_on_the_screen()
    {
        table.Start([.. Enumerable.Repeat(1, 30)]);
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("SearchCardFromDeck;1"), table.Hero);
        table.UntilChoice();
        table.Do("wait 0.6");

        // Half the width of the screen in units of the scene, whose half height is 320: at 16:9
        // that is about 569.
        float edge = CardTable.Middle.X / CardTable.Middle.Y * 320;
        Assert.All(Row.ShowingCardList, card =>
            Assert.InRange(MathF.Abs(card.CardTransform.Pose.Position.X) + (card.CardTransform.Pose.Size.X / 2), 0, edge));
    }

    [Fact]
    public void A_long_press_looks_at_a_card_and_chooses_none()
    {
        Open("DiscardCard;1");
        // The button is held for 0.6 seconds without moving, which is a look and not a tap.
        table.Do("point Offer0\nbutton down\nwait 0.6\nbutton up");
        Assert.False(Row.IsValid);
    }

    [Fact]
    public void Of_a_full_hand_five_lie_side_by_side_at_full_size_and_a_tap_brings_the_others_forth()
    {
        table.Start([.. Enumerable.Repeat(1, 12)], hand: 10);
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("DiscardCard;2"), table.Hero);
        table.UntilChoice();

        table.Do("wait 0.6");
        // The scale tells which cards lie open: of the indices 0 to 9 those from 2 to 6, with the
        // rest piled at both sides.
        Assert.Equal(
            [2, 3, 4, 5, 6],
            Row.ShowingCardList.Index().Where(card => card.Item.CardTransform.Pose.Scale > 0.83f).Select(card => card.Index));

        // For a card in a pile the first tap brings it forth and the second chooses it, so two
        // cards take four taps.
        table.Do("tap Offer9\nwait 0.4\ntap Offer9\ntap Offer1\nwait 0.4\ntap Offer1");
        Assert.True(Row.IsValid);
    }

    [Fact]
    public void A_look_at_the_battle_puts_the_choice_aside_but_allows_no_play()
    {
        Open("SearchCardFromDeck;1");
        // Offer7 is chosen before the look at the battle. The drag from the hand must do nothing,
        // so the four cards stay.
        table.Do("tap Offer7\ntap BtnLookBattle\ndrag Hand/Slot0 0 220");
        Assert.Equal((true, false, 4), (UISelectPanel.isLookBattle, Row.ShowingCardList[0].Object.IsActive, table.Hero.HandNum));

        // The button is enough now, because the choice made before the look is still there. The
        // found card makes five in hand.
        table.Do("tap BtnWatchCard\ntap BtnEnsure");
        table.Settle();
        Assert.Equal((false, 5), (UISelectPanel.isLookBattle, table.Hero.HandNum));
    }

    [Theory]
    [InlineData(Job_Type.Necromancer, 5)]
    [InlineData(Job_Type.Elementalist, 0)]
    public void While_cards_are_chosen_the_heros_board_explains_itself_and_nothing_else_of_the_HUD_answers(Job_Type job, int signs)
    {
        table.Fight.Open(new SingleFight(job, 1101), hero => hero.StartHandNumber = 10);
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("DiscardCard;1"), table.Hero);
        // The fight was opened past Start, so table.Cards isn't set for it; the scene's own
        // instance is asked instead.
        table.Fight.Until(() => BattleViewManager_Cards.Instance!.Choice.IsOpen, "the choice");
        table.Do("wait 0.6");
        var slip = BuffInUI.Instance!.DescPanel;
        // Titles are kept in a set, since many points of the grid hit the same sign.
        HashSet<string> told = [];
        // Scans the area of the hero's board in steps of 14 units, one frame for each point, so
        // that the hover can follow.
        for (int x = -564; x < -380; x += 14)
        {
            for (int y = -100; y < 160; y += 14)
            {
                Input.Current.MovePointer(CardTable.Middle + (new Vector2(x, y) * Screen.Current.PixelsPerUnit));
                table.Fight.Host.Frame();
                // Nothing under the pointer gives an empty path, which passes as not on the board;
                // the slip must be hidden then.
                string reached = Input.Current.Pointer.Over?.FullPath ?? "";
                bool isOnBoard = reached.Contains("/Under/JobFeature/", StringComparison.Ordinal);
                Assert.True(isOnBoard || !reached.Contains("/Under/", StringComparison.Ordinal), reached);
                Assert.Equal(isOnBoard, slip.Object.IsActive);
                if (isOnBoard)
                {
                    told.Add(slip.TextTitle.Text);
                }
            }
        }

        Assert.Equal(signs, told.Count);
    }

    [Fact]
    public void The_explanation_of_a_card_hides_no_other()
    {
        table.Start([.. ConfigureManager.Instance.newCardConfig.Keys.Where(id => id is > 100 and < 200).Take(10)], hand: 10);
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("DiscardCard;1"), table.Hero);
        table.UntilChoice();
        table.Do("wait 0.6");
        var slip = table.Cards.Table.Detail.Description.Object;
        int explained = 0;
        // Places 2 to 6 are those that lie open in a row of ten.
        for (int i = 2; i <= 6; i++)
        {
            table.Do($"point Offer{i}\nwait 0.4");
            explained += slip.ActiveSelf ? 1 : 0;
            Assert.All(Row.ShowingCardList, card =>
            {
                var pose = card.CardTransform.Pose;
                // The slip must begin below the lower edge of each card, not only of the one it
                // explains.
                Assert.True(slip.GetOrAddRect().AnchoredPosition.Y < pose.Position.Y - (pose.Size.Y / 2));
            });
        }

        // Not every card has something to explain. At least two must have shown the slip, or the
        // check above would prove little.
        Assert.True(explained > 1);
    }

    [Fact]
    public void Nobody_is_asked_when_there_is_only_one_answer()
    {
        // Only events that open the panel are counted, not those that close it.
        int asked = 0;
        EventCenter.instance.AddListener<BattleEventSetSelectPanel>(e => asked += e.isShow ? 1 : 0);
        table.Card(2, "DiscardCard;1");
        // After the play a single card is left to discard, so the answer is certain and both cards
        // end in the grave.
        table.Start([2, 2]);
        table.Do("drag Hand/Slot0 0 220");
        table.Settle();

        Assert.Equal((0, 0, 2), (asked, table.Hero.HandNum, table.Hero.GraveNum));
        table.AssertTrue();
    }

    [Theory]
    [InlineData("tap BtnEnsure", 2)]
    [InlineData("tap Offer0\ntap BtnEnsure", 1)]
    public void The_last_card_that_can_be_frozen_may_be_refused(string answer, int frozen)
    {
        table.Start([1, 1, 1]);
        // The monster holds two cards and one is frozen beforehand, so only one can still be
        // chosen. It is chosen from the start: confirming at once freezes it and leaves two
        // frozen, while a tap on it first takes it back.
        table.Fight.Monster.cardHands[0].FrozenCount = 1;
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("FreezeCardBySelect;1;1", "Enemy"), table.Hero);
        table.UntilChoice();
        table.Do("wait 0.6");

        table.Do(answer);
        Assert.False(Row.IsOpen);

        table.Settle();
        Assert.Equal(frozen, table.Fight.Monster.FindFreezeCardNum(0));
    }

    [Fact]
    public void A_choice_among_the_monsters_own_cards_says_for_whom_it_is()
    {
        table.Start([1, 1, 1]);
        // The effect belongs to the monster, yet the player is asked, so the title has to begin
        // with the one he decides for.
        table.Fight.Battle.Logic.Execute(table.Fight.Monster.Effect("SearchCardFromDeck;1"), table.Fight.Monster);
        table.UntilChoice();

        Assert.Equal("替敌人拿主意：从牌库选1张牌，加入手牌", UISelectPanel.Instance!.TextTitle.Text);
    }

    /// <summary>
    /// Looks through the assembly for concrete choices whose GetDesc is still that of the base
    /// class, so a new kind of choice without its own text fails here.
    /// </summary>
    [Fact]
    public void Every_choice_says_what_will_happen_to_the_cards() =>
        Assert.DoesNotContain(
            typeof(StrikeCommandSelectCardBreakFlow).Assembly.GetTypes()
                .Where(type => type.IsSubclassOf(typeof(StrikeCommandSelectCardBreakFlow)) && !type.IsAbstract),
            type => type.GetMethod(nameof(StrikeCommandBreakFlow.GetDesc))!.DeclaringType == typeof(StrikeCommandBreakFlow));

    [Theory]
    [InlineData("Damage;999@Enemy", "DiscardCard;1")]
    [InlineData("DiscardCard;1", "Damage;999@Enemy", "DiscardCard;1")]
    public void A_killing_blow_beside_a_choice_ends_the_battle(params string[] effects)
    {
        Play(effects);
        table.Settle();
        // Settle may return as soon as the fight is over, so the wait goes on until the table has
        // left the choice as well.
        table.Fight.Until(() => table.Fight.IsOver && !table.Cards.IsInStopLogic, "the end");
        Assert.False(Row.IsOpen);
    }

    [Fact]
    public void A_turn_ended_while_a_choice_is_on_its_way_waits_for_it()
    {
        Play("Damage;1@Enemy", "DiscardCard;1", "DrawCard;1");
        // The turn is ended right after the play, when the choice may not have been shown yet.
        // Settle answers it, and then the round must go on to the second.
        table.EndTurn();

        Assert.Equal(2, table.Fight.Battle.CurrentRoundNum);
        table.AssertTrue();
    }

    [Theory]
    [InlineData(0.05)]
    [InlineData(1.5)]
    public void A_battle_left_in_a_choice_leaves_nothing_to_the_next(double after)
    {
        Play("Damage;1@Enemy", "DiscardCard;1");
        table.Fight.Host.Run(after);
        // The scene is unloaded with the choice unanswered; two more seconds give leftover steps
        // the time to show themselves.
        GameLoop.Current.Scenes.LoadNow("EmptyScene");
        table.Fight.Host.Run(2);
        // The flag is static and outlives the scene, so if it stayed set it would block the next
        // battle.
        Assert.False(BattleView_SelectLogic.IsInStopLogic);

        table.Start([1, 1, 1]);
        table.Do("drag Hand/Slot0 0 220");
        table.Settle();
        Assert.Equal(2, table.Hero.HandNum);
        table.AssertTrue();
    }

    /// <summary>
    /// Starts with 20 copies and plays one, which leaves four in hand and 15 in the deck. The
    /// choice needn't be open yet when this returns.
    /// </summary>
    private void Play(params string[] effects)
    {
        table.Card(2, effects);
        table.Start([.. Enumerable.Repeat(2, 20)]);
        table.Do("drag Hand/Slot0 0 220");
    }

    private void Open(string effect)
    {
        Play(effect);
        table.UntilChoice();
        // The cards need a moment to reach their places, or a tap would miss them.
        table.Do("wait 0.6");
    }
}
