/*
 * Tests how the hand lies, lifts, drags and plays under a scripted mouse, and how cards, piles and
 * signs look around it. The constructor deals a full hand of ten from twelve copies of card 2,
 * which costs 2 of the hero's 3 actions and takes 5 of the monster's 500 life; tests that need
 * other cards write them and call Start again. The rules change at once while the table replays
 * them, so tests wait with Settle or a short wait before they read a face or a place. SlotN in the
 * scripts is the card at index N of the hand.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.Guide;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>The player's hand under the mouse.</summary>
public sealed class HandTests : IDisposable
{
    /// <summary>
    /// Ends with the button still down, so that a test can step in while the card hangs on the
    /// pointer; it has to release the button itself.
    /// </summary>
    private const string TakeUp = "point Hand/Slot0\nbutton down\npoint 0 220\nwait 0.1";

    private readonly CardTable table = new();

    public HandTests()
    {
        table.Card(2, "Damage;5@Enemy").actionCost = 2;
        table.Start([.. Enumerable.Repeat(2, 12)], hand: 10);
    }

    /// <summary>
    /// Looked up anew at each use: after a play or a new Start it is another card.
    /// </summary>
    private BattleView_CardEvent First => table.Zones._Hand.Cards[0];

    public void Dispose() => table.Dispose();

    [Fact]
    public void Each_card_of_a_full_hand_lifts_in_the_next_frame_and_previews_its_blow()
    {
        // Records the life that each preview foretells, and -1 when a preview ends.
        List<int> lives = [];
        EventCenter.instance.AddListener<BattleEventDragCardTip>(e => lives.Add(e.mouseDown ? e.hp : -1));
        foreach ((int i, var card) in table.Zones._Hand.Cards.Index())
        {
            float size = card.CardTransform.Pose.Scale;
            // The pointer jumps straight from card to card with a single frame between, so the
            // lift has to begin in that frame.
            Input.Current.MovePointer(InputScript.PlaceOf(InputScript.Find($"Hand/Slot{i}")!)!.Value);
            table.Fight.Host.Frame();
            Assert.Same(card, table.Cards.Table.Detail.FocusCard);
            Assert.True(card.CardTransform.Pose.Scale > size + 0.1f);
        }

        table.Do("point 0 500");
        Assert.Null(table.Cards.Table.Detail.FocusCard);
        // Ten previews of 500 - 5 = 495 and one end: going from one card to the next replaces the
        // preview without ending it.
        Assert.Equal([.. Enumerable.Repeat(495, 10), -1], lives);
    }

    [Fact]
    public void A_card_let_go_high_enough_is_played_and_one_that_is_too_dear_comes_back_with_the_reason()
    {
        table.Do("drag Hand/Slot0 0 220");
        table.Settle();
        Assert.Equal((495, 9, 1), (table.Fight.Monster.heroData.hp, table.Zones._Hand.Cards.Count, table.Zones._Grave.Cards.Count));

        // The first card left 1 of 3 actions, too few for a cost of 2, so this one must come back
        // and the hand stay at nine.
        table.Do("drag Hand/Slot0 0 220\nwait 0.2");
        Assert.Contains(
            GameLoop.Current.Scenes.FindAll<Label>(),
            label => label.Text == LocalizationManager.Instance.GetString("ActionLimit"));
        Assert.Equal(9, table.Hero.HandNum);
        table.AssertTrue();
    }

    [Theory]
    [InlineData("low")]
    [InlineData("outside")]
    [InlineData("focus lost")]
    [InlineData("right button")]
    [InlineData("masked")]
    [InlineData("covered")]
    [InlineData("forbidden by the tutorial")]
    public void A_drag_that_is_given_up_leaves_the_card_in_its_place(string how)
    {
        // Kept before the drag, because the card must return to exactly this pose.
        var rest = First.CardTransform.Pose;
        table.Do(TakeUp);
        Assert.True(BattleView_CardEvent.IsInDragging);
        Assert.InRange(First.CardTransform.Pose.Position.Y - rest.Position.Y, 220, 290);

        // Each way acts while the button is still down. The last arm stands for the tutorial,
        // which forbids dragging by an event.
        Action giveUp = how switch
        {
            "low" => () => table.Do("point 0 -180"),
            "outside" => () => table.Do("point 0 900"),
            "focus lost" => Input.Current.ReleaseAll,
            "right button" => Input.Current.PressSecondary,
            "masked" => () => EventCenter.instance.Raise(new BattleEventMaskUI(isMask: true)),
            "covered" => () => BattleView_CardEvent.IsHasUIOpera = true,
            _ => () => EventCenter.instance.Raise(new GuideEventNotifyDragCardEnable(isCanDragCard: false)),
        };
        giveUp();
        table.Do("wait 0.05\nbutton up");
        // The pointer leaves the hand, or the card would be lifted by it and not be at rest when
        // it is compared.
        Input.Current.MovePointer(CardTable.Middle);
        table.Do("wait 1");

        Assert.Equal((10, false, rest), (table.Hero.HandNum, BattleView_CardEvent.IsInDragging, First.CardTransform.Pose));
    }

    [Fact]
    public void A_card_that_is_dragged_as_the_turn_ends_is_not_played_in_the_monsters()
    {
        table.Do(TakeUp);
        // The turn ends with the card still on the pointer, and the button is released only
        // afterwards. Full life in round 2 shows that the card wasn't played.
        table.Fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        table.Do("button up");
        table.Settle();

        Assert.Equal((500, 2), (table.Fight.Monster.heroData.hp, table.Fight.Battle.CurrentRoundNum));
        table.AssertTrue();
    }

    [Fact]
    public void None_is_played_before_the_cards_that_are_being_drawn_were_seen()
    {
        table.Card(3, "DrawCard;2");
        table.Start([.. Enumerable.Repeat(3, 8)], hand: 3);
        var next = table.Hero.cardHands[1];
        table.Cards.PlayCard(table.Hero.cardHands[0]);
        table.Fight.Until(() => table.Cards.IsPlayerDrawingAnim, "the draw");
        // The rules already hold the drawn cards, but the player hasn't seen them, so the table
        // refuses a card that it accepts once all is at rest.
        Assert.False(table.Cards.PlayCard(next));

        table.Settle();
        Assert.True(table.Cards.PlayCard(next));
    }

    [Fact]
    public void A_pointer_that_rests_on_the_hand_does_not_hide_the_monsters_card()
    {
        table.Do("point Hand/Slot4");
        table.Fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        table.Fight.Until(() => table.Cards.Table.EnemyZone._DisPlay.Cards.Count > 0, "the monster's card");
        table.Do("wait 0.05");
        // The pointer hasn't moved, yet the hand lets go of its card as soon as the monster shows
        // one.
        Assert.Null(table.Cards.CardInput.EnterCardEvt);

        // A movement of the mouse is a new wish, so it may lift a card again.
        table.Do("point 20 0");
        Assert.NotNull(table.Cards.CardInput.EnterCardEvt);
    }

    [Fact]
    public void A_move_that_nobody_reported_and_a_step_that_fails_are_made_good()
    {
        // The step that throws below logs this error, so it is announced beforehand.
        table.Fight.Game.Expect("CardAnimError");
        // Changes only the rules: the card goes to the grave without a move for the table to show.
        table.Hero.HandToGrave(First.CardData);
        table.Fight.Battle.Events.Raise(new BattleEventAddCardTranslateCmd());
        table.Cards.EnqueueAnim(() => throw new InvalidOperationException());
        Assert.False(table.Cards.IsCardCanOpera);

        table.Settle();
        Assert.Empty(table.Cards.Differences());
        // The table finds the difference when it comes to rest and corrects it once. The failed
        // step must not keep the cards locked.
        Assert.Equal((1, true), (table.Cards.Corrections, table.Cards.IsCardCanOpera));
    }

    [Fact]
    public void A_face_shows_the_cost_and_the_numbers_of_now()
    {
        // The values are set on the card itself without any event, so the face has to notice them
        // on its own within a few frames.
        First.CardData.temp_ActionCost = 7;
        First.CardData.SavedValue[1] = 42;
        First.CardData.FrozenCount = 1;
        table.Do("wait 0.05");

        Assert.Equal("7", First.CardView.Face.Cost.Text);
        // The number stands between tags in the rich text, so the brackets make sure that it is
        // the whole number and not part of another.
        Assert.Contains(">42<", First.CardView.Face.Rules.Text, StringComparison.Ordinal);
        Assert.True(First.CardView.Freeze.IsOn);
    }

    [Theory]
    [InlineData("red")]
    [InlineData("#FF0000")]
    public void A_card_whose_bonus_is_due_shines_in_the_colour_of_its_row(string color)
    {
        var row = table.Card(3, "FunctionNULL");
        (row.backlightCondition, row.backlightColor) = ("SelfHpValue>0", color);
        // The row is entered again, as its condition was still NULL when Card entered it. With 500
        // life the condition holds.
        BattleTables.Instance.Add(row);
        table.Start([3]);
        table.Settle();

        Assert.Equal(new Color(1, 0, 0), First.CardView.OutLine.Color);
    }

    [Fact]
    public void A_cost_changes_when_the_replay_gets_to_it()
    {
        // Two blows give a replay that is still running after 0.2 seconds.
        table.Card(3, "Damage;5@Enemy", "Damage;5@Enemy");
        table.Start([2, 3]);
        var other = table.Zones._Hand.GetCardByID(2)!;

        table.Zones._Hand.GetCardByID(3)!.TestPlay(Assert.True);
        // The new cost is there for the rules at once, but the face must keep showing 2 until the
        // replay has caught up.
        other.CardData.temp_ActionCost = 1;
        table.Do("wait 0.2");
        Assert.Equal("2", other.CardView.Face.Cost.Text);

        table.Settle();
        Assert.Equal("1", other.CardView.Face.Cost.Text);
    }

    [Fact]
    public void A_full_hand_shows_every_name_and_picture_and_in_front_all_rules()
    {
        var hand = table.Zones._Hand;
        foreach ((int i, var card) in hand.Cards.Index())
        {
            var face = card.CardView.Face;
            // The first seven cards lie in front and must show their rules as well; those behind
            // need only title and picture.
            foreach (var part in (Component[])[face.Title, face.Picture, .. i < 7 ? [face.Rules] : Array.Empty<Component>()])
            {
                var place = InputScript.PlaceOf(part.Object)!.Value;
                Assert.True(place.Y > 20);
                // Points 34 units to the left and 18 to the right of the middle of the part must
                // both hit this card, so no neighbour covers the text there. The hand counts from
                // the middle of the screen.
                Assert.All([-34, 18], aside => Assert.Same(card, hand.CardAt(place - CardTable.Middle + new Vector2(aside, 0))));
            }
        }
    }

    [Fact]
    public void The_pointer_keeps_a_card_on_its_way_up_and_leaves_it_sideways()
    {
        var hand = table.Zones._Hand;
        // On the way up the pointer strays a little to the side, which must not hand it to a
        // neighbour.
        table.Do("point Hand/Slot3\nwait 0.1\npoint 10 90\nwait 0.1");
        Assert.Same(hand.Cards[3], table.Cards.CardInput.EnterCardEvt);
        table.Do("point 80 0\nwait 0.1");
        // The neighbour on the screen is index 9, so the order of the hand isn't the order from
        // left to right.
        Assert.Same(hand.Cards[9], table.Cards.CardInput.EnterCardEvt);
    }

    [Fact]
    public void Each_card_keeps_its_place_until_the_turn_ends_and_those_behind_or_the_next_to_come_fill_the_gaps()
    {
        table.Card(3, "FunctionNULL");
        table.Start([.. Enumerable.Repeat(3, 12)], hand: 8);
        table.Do("wait 1");
        var hand = table.Zones._Hand;
        // The places are copied before anything is played, as they serve as the yardstick for the
        // rest of the test.
        CardPose[] before = [.. hand.Cards.Index().Select(card => hand.PlaceOf(card.Index))];

        table.Do("drag Hand/Slot2 0 220");
        // After the first play, Slot4 is the card that began at index 5.
        table.Do("drag Hand/Slot4 0 220");
        table.Settle();
        // The card at place 7 lay behind and came forward into gap 2. Nobody was left behind to
        // fill gap 5, so it stays open and the others keep their places.
        Assert.Equal(
            [before[0], before[1], before[3], before[4], before[6], before[2]],
            hand.Cards.Index().Select(card => hand.PlaceOf(card.Index)));

        table.Fight.Battle.Logic.Execute(table.Hero.Effect("DrawCard;1"), table.Hero);
        table.Settle();
        // The drawn card, now at index 6, takes the gap that was still open.
        Assert.Equal(before[5], hand.PlaceOf(6));

        table.EndTurn();
        float[] row = [.. hand.Cards.Index().Select(card => hand.PlaceOf(card.Index).Position.X).Order()];
        // Seven cards and two drawn make nine. They are laid out anew, each at its own X, and the
        // outermost two lie equally far from the middle, so their sum is 0.
        Assert.Equal((9, 9, 0), (row.Length, row.Distinct().Count(), MathF.Round(row[0] + row[^1])));
    }

    [Theory]
    [InlineData(Job_Type.Warrior)]
    [InlineData(Job_Type.Samurai)]
    [InlineData(Job_Type.Paladin)]
    [InlineData(Job_Type.Necromancer)]
    [InlineData(Job_Type.Elementalist)]
    [InlineData(Job_Type.Alchemist)]
    public void No_text_of_a_fight_is_smaller_than_fourteen_pixels_in_the_window_as_it_opens(Job_Type job)
    {
        // Pixels depend on the window: with a height of 918 one unit is 918 / 640, about 1.43
        // pixels, so a label at scale 1 needs a size of nearly 10 units to reach 14.
        Screen.Current.Resize(1630, 918);
        table.Fight.Open(new SingleFight(job, 1901), hero => hero.StartHandNumber = 10);
        foreach (var buff in ConfigureManager.Instance._allBuffs.Values.Where(BattleUI_BaseRoleBuff.IsListed).Take(14))
        {
            table.Hero.AddBuff(buff.id, 12);
            table.Fight.Monster.AddBuff(buff.id, 12);
        }

        table.Fight.Until(
            () => GameLoop.Current.Scenes.FindAll<BattleUI_BaseRoleBuff>().TrueForAll(row => row.BuffIconList.Count >= 14),
            "all signs");
        table.Do("wait 1");
        // Labels that are hidden, empty or shrunk to nearly nothing can't be read anyway and are
        // left out.
        var small = GameLoop.Current.Scenes.FindAll<Label>().Where(label => label.Object.IsActive && label.Text.Length > 0)
            .Select(label =>
                (label.Object.FullPath, label.Text, Size: label.ShownFontSize * ScaleOf(label.Object) * Screen.Current.Height / 640))
            .Where(label => label.Size is > 0.1f and < 14);
        Assert.Empty(small);

        // Multiplies the scales from the label up to its canvas. The canvas counts as 1, because
        // the step from units to pixels is made by the height above.
        static float ScaleOf(SceneObject? thing) =>
            thing is null || thing.Get<Canvas>() is not null ? 1 : thing.LocalScale.Y * ScaleOf(thing.Parent);
    }

    [Theory]
    [InlineData(6)]
    [InlineData(9)]
    [InlineData(12)]
    public void A_full_hand_hides_no_sign_of_a_buff(int signs)
    {
        table.Fight.Open(new SingleFight(Job_Type.Warrior, 1101), hero => hero.StartHandNumber = 10);
        foreach (var buff in ConfigureManager.Instance._allBuffs.Values.Where(BattleUI_BaseRoleBuff.IsListed).Take(signs))
        {
            table.Hero.AddBuff(buff.id, 12);
            table.Fight.Monster.AddBuff(buff.id, 12);
        }

        var rows = GameLoop.Current.Scenes.FindAll<BattleUI_BaseRoleBuff>();
        // Each row needs its signs before their places mean anything; they don't come in the same
        // frame as the buffs.
        table.Fight.Until(() => rows.TrueForAll(row => row.BuffIconList.Count >= signs), "all signs");
        table.Do("wait 1");
        var hand = table.Zones._Hand;
        Assert.Equal(10, hand.Cards.Count);
        // Tests the middle of each sign against the resting places of all ten cards.
        Assert.DoesNotContain(rows.SelectMany(static row => row.BuffIconList), icon =>
            Enumerable.Range(0, 10).Any(card => hand.PlaceOf(card).Covers(InputScript.PlaceOf(icon.Object)!.Value - CardTable.Middle)));
    }

    [Fact]
    public void A_lifted_card_hides_no_life()
    {
        // Slot 0 rises over the hero's life and slot 6 over the monster's.
        foreach ((int slot, string life) in new[] { (0, "PlayerHp/TextHp"), (6, "EnemyHp/TextHp") })
        {
            Vector2 Place() => InputScript.PlaceOf(table.Fight.Hud(life))!.Value;
            var home = Place();
            table.Do($"point Hand/Slot{slot}\nwait 0.6");
            var lifted = table.Zones._Hand.Cards[slot];
            // The lifted card really covers the spot where the number stood; without this, the
            // next check could pass although nothing had to move.
            Assert.True(lifted.CardTransform.Pose.Covers(home - CardTable.Middle));
            Assert.False(lifted.CardTransform.Pose.Covers(Place() - CardTable.Middle));

            table.Do("point 0 500\nwait 0.6");
            // When the card sinks back, the number returns to exactly where it was.
            Assert.Equal(home, Place());
        }
    }

    [Fact]
    public void The_hand_keeps_to_the_lower_edge_of_another_window()
    {
        // A window of 4:3 is narrower in shape than the usual one. The first card must still lie
        // 50 to 110 pixels above the lower edge, and a drag must still play it.
        Screen.Current.Resize(1024, 768);
        table.Do("wait 1");

        var place = InputScript.PlaceOf(First.Object)!.Value;
        Assert.InRange(place.Y, 50, 110);
        table.Do("drag Hand/Slot0 0 220");
        Assert.Equal(9, table.Hero.HandNum);
    }

    [Fact]
    public void A_pile_is_looked_through_and_closed_by_the_back_key_or_a_click_beside_its_cards()
    {
        // Twelve cards less ten in hand leave 2, the monster's six less two leave 4, and nothing
        // has been played yet. The piles are opened one over the other, so the cards of the last
        // one must be gone from the count.
        var piles = BattleView_ShowRoleZones.Instance!;
        (ECardShowZone Pile, int Count)[] counts =
            [(ECardShowZone.PLAYER_DECK, 2), (ECardShowZone.ENEMY_DECK, 4), (ECardShowZone.PLAYER_GRAVE, 0)];
        foreach (var (pile, count) in counts)
        {
            piles.UpdateShowCardZone(pile);
            table.Do("wait 0.2");
            Assert.Equal(count, piles.Object.GetAllBelow<CardItem>().Count);
        }

        table.Do("key Escape");
        Assert.False(piles.IsOpen);
        piles.UpdateShowCardZone(ECardShowZone.PLAYER_DECK);
        table.Do("wait 0.6");
        // Opened again after closing, the cards must come to rest at their proper places.
        Assert.All(piles.Object.GetAllBelow<CardItem>(), card => Assert.Equal(Vector3.Zero, card.Object.LocalPosition));
        // This point lies beside the cards, so the click closes the pile.
        table.Fight.Game.Click(new Vector2(40, 300));
        Assert.False(piles.IsOpen);
        table.Do("wait 0.4\ntap BtnEndTurn");
    }

    [Fact]
    public void Each_of_several_cards_that_are_taken_from_a_hand_can_be_read()
    {
        table.Card(3, "FunctionNULL");
        table.Card(4, "FunctionNULL");
        table.Start([2, 3, 4]);
        table.Settle();
        var cards = table.Zones._Hand.GetCardsArray();
        // Holds for each card the first and the last moment at which it was seen in the middle; a
        // Came of 0 means not yet.
        var times = new (float Came, float Went)[cards.Length];
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("RandomDiscard;3"), table.Hero);
        // The condition is asked as time passes, so it also serves to take the times. It is true
        // once all three cards lie in the grave.
        table.Fight.Until(
            () =>
            {
                foreach ((int i, var card) in cards.Index())
                {
                    if (card.Location == CardLocation.CreateZone)
                    {
                        times[i] = (times[i].Came == 0 ? Time.Now : times[i].Came, Time.Now);
                    }
                }

                return table.Zones._Grave.Cards.Count == 3;
            },
            "the discards");

        // The discards come in random order, so the arrivals are sorted before their distances are
        // measured.
        float[] came = [.. times.Select(time => time.Came).Order()];
        // More than 0.4 seconds lie between two arrivals and each card stays for more than 0.8, so
        // the stays may overlap but none is cut short.
        Assert.All([came[1] - came[0], came[2] - came[1]], alone => Assert.True(alone > 0.4f));
        Assert.All(times, time => Assert.True(time.Went - time.Came > 0.8f));
    }

    [Fact]
    public void New_cards_too_tell_that_the_hand_is_full()
    {
        // The hand already holds ten, which is its limit, so a created card finds no room.
        table.Fight.Battle.Logic.Execute(table.Hero.Effect("CreateCardsToHandById;2;1"), table.Hero);
        string notice = LocalizationManager.Instance.GetString("CardExceedLimit");
        table.Fight.Until(
            () => GameLoop.Current.Scenes.FindAll<Label>().Exists(label => label.Text == notice && label.Object.IsActive),
            "the notice");
    }

    [Fact]
    public void A_number_and_a_mark_stand_on_the_card_whose_row_has_them()
    {
        // Set between Card and Start, so that the fight begins with the finished row.
        var row = table.Card(3, "FunctionNULL");
        (row.DamagePoint, row.specialMark) = ("7", "Chosen");
        table.Start([2, 3]);
        foreach (var card in table.Zones._Hand.Cards)
        {
            var view = card.CardView;
            bool isSpecial = card.CardData.config.id == 3;
            // Card 2 is checked too: without a number or a mark in its row, both must be off and
            // the text empty.
            Assert.Equal(
                (isSpecial, isSpecial, isSpecial ? "7" : ""),
                (view.cardFaceNum.IsOn, view.Face.SpecialMark.IsOn, view.cardBackNum.Text));
        }
    }

    [Fact]
    public void After_a_win_the_monsters_hand_burns_and_key_cards_meet_from_hand_and_piles()
    {
        // With 1 life left, the blow of 5 ends the battle and leaves the played card in the grave,
        // where it is needed below.
        table.Fight.Monster.heroData.hp = 1;
        table.Do("drag Hand/Slot0 0 220");
        table.Fight.Until(() => table.Fight.IsOver, "the win");
        int arrived = 0;
        EventCenter.instance.AddListener<UIEventPlayKeyCardComeEffect>(_ => arrived++);
        // One card from the hand, one from the deck and one from the grave: each has to find its
        // way from a different zone.
        EventCenter.instance.Raise(new BattleEventMoveToKeyCardZone(
            [table.Hero.cardHands[0], table.Hero.cardDecks[0], table.Hero.cardGraves[0]], Vector3.One));

        // Every arrival raises its own event, so three must come.
        table.Fight.Until(() => arrived == 3, "the key cards", seconds: 10);
        Assert.Empty(table.Cards.Table.EnemyZone._Hand.Cards);
    }

    [Fact]
    public void What_a_shield_would_catch_stands_beside_the_damage_until_the_shield_is_gone()
    {
        // The damage of 5 is also the printed number, which the plan on the monster's card starts
        // from.
        var blow = table.Card(3, "Damage;5@Enemy");
        (blow.CardfaceMark, blow.CardfaceNum) = (1, 5);
        table.Card(4, $"AddBuff;{BuffLogicManager.Shield};3");
        // The hero holds only the card that brings a shield of 3, and the monster only blows.
        table.Start([4], monsterDeck: "3;6");
        table.Fight.Play(First.CardData);
        table.Do("wait 1");
        var plan = table.Cards.Table.EnemyZone._Hand.Cards[0].CardView.Plan;
        // Of 5 damage the shield catches 3, so 2 get through.
        Assert.Equal(("2", "挡3"), (plan.Points.Text, plan.Blocked.Text.Text));

        table.EndTurn();
        table.Do("wait 1");
        // Read again, because after the turn another card may be first in the monster's hand. Its
        // blow has used up the shield, so the full 5 stands there and nothing is blocked.
        plan = table.Cards.Table.EnemyZone._Hand.Cards[0].CardView.Plan;
        Assert.Equal(("5", false), (plan.Points.Text, plan.Blocked.Object.ActiveSelf));
    }

    [Fact]
    public void A_resting_hand_and_a_lifted_card_make_no_garbage()
    {
        // Three seconds let the lift and the layout finish, since only a state at rest is
        // measured.
        table.Do("point Hand/Slot3\nwait 3");
        // Gathered before the first reading, because the query and its array allocate themselves.
        BattleView_Card[] views = [.. table.Zones._Hand.Cards.Select(card => card.CardView)];
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < 20; frame++)
        {
            // The frame methods are called directly, so what the rest of the scene allocates in a
            // frame doesn't count. The loop over an array adds nothing either.
            table.Cards.OnFrame();
            table.Cards.CardInput.OnFrame();
            foreach (var view in views)
            {
                view.OnFrame();
            }
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
