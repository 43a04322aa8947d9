/*
 * Exercises battle parts one at a time: the card table, the drawing rules, a restarted fight, buff
 * icons, passing effects and status checks. Most tests open a FightFixture, change the rules' data
 * or call a part directly, let game time pass, and compare what is shown with the data.
 * BattleFixture serves the monster's draw, and PlayedGame serves the restart. Settings such as the
 * shuffle rule are put in place before the call that reads them.
 */
namespace Dusmere.Game.Tests;

using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class SpareBattlePartsTests
{
    [Fact]
    public void A_restored_battle_has_its_hands_and_graves_laid_out_again()
    {
        using var fight = new FightFixture();
        fight.Play(fight.Hero.cardHands[0]);
        fight.EndTurn();
        fight.Play(fight.Hero.cardHands[0]);
        fight.CatchUp();

        // The same battle on a table that has never seen it.
        BattleViewManager_Cards.Instance!.Object.DestroyNow();
        var table = Templates.Current.Find("Battle/Cards")!.Copy().GetBelow<BattleViewManager_Cards>()!;
        // isRecovered is set before Init, so that Init runs on a battle already marked as
        // restored.
        fight.Battle.isRecovered = true;
        table.Init();
        fight.Game.Wait(1);

        var (mine, theirs) = (table.Table.PlayerZone._Hand.Cards, table.Table.EnemyZone._Hand.Cards);
        Assert.Empty(table.Differences());
        Assert.Equal(fight.Hero.cardHands, mine.Select(card => card.CardData));
        Assert.All(mine, card => Assert.True(card.CardTransform is { IsFaceUp: true, Pose.Scale: > 0.5f }));
        Assert.All(theirs, card => Assert.False(card.CardTransform.IsFaceUp));
        Assert.Equal(0, table.Table.CheckAllCardsNaN());
        // A single NaN fills all three coordinates, and the count must rise from 0 to exactly 1.
        mine[0].Object.LocalPosition = new Vector3(float.NaN);
        Assert.Equal(1, table.Table.CheckAllCardsNaN());
    }

    /// <summary>
    /// Two cards lie in the deck and three in the grave. Under OnDeckEmpty, two draws just empty
    /// the deck and leave the grave alone; the third draw brings its three cards back and takes
    /// one, leaving 2. Nine draws stop at the five cards there are. EveryRoundEnd returns the grave
    /// even though two draws could be met from the deck.
    /// </summary>
    [Theory]
    [InlineData(AIRule.EShuffleType.EveryRoundEnd, 2, 3, 0)]
    [InlineData(AIRule.EShuffleType.OnDeckEmpty, 2, 0, 3)]
    [InlineData(AIRule.EShuffleType.OnDeckEmpty, 3, 2, 0)]
    [InlineData(AIRule.EShuffleType.OnDeckEmpty, 9, 0, 0)]
    public void The_rule_says_when_the_grave_goes_back_into_the_deck(AIRule.EShuffleType rule, int draws, int deck, int grave)
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;1@Enemy");
        game.Start();
        AIRule.Instance.eMonsterShuffleType = rule;
        var monster = game.Enemy;
        BattleData_Card[] cards = [.. Enumerable.Range(0, 5).Select(_ => BattleData_Card.CreateCard(2, monster)!)];
        monster.cardHands.Clear();
        monster.SetDeckCard(cards[..2]);
        monster.SetGraveCard(cards[2..]);

        ((MonsterAI)game.Center.Controllers.GetRoleAI(isTargetPlayer: false)).DrawCard(isShuffleDeck: false, draws);

        // The hand is expected to hold 5 - deck - grave, so a card lost or doubled in the shuffle
        // fails the test.
        Assert.Equal((5 - deck - grave, deck, grave), (monster.HandNum, monster.DeckNum, monster.GraveNum));
    }

    [Theory]
    [InlineData(AIRule.EShuffleType.EveryRoundEnd, 0)]
    [InlineData(AIRule.EShuffleType.OnDeckEmpty, 1)]
    public void The_hero_draws_by_the_rule_too_and_the_table_follows(AIRule.EShuffleType rule, int grave)
    {
        using var fight = new FightFixture();
        fight.Play(fight.Hero.cardHands[0]);
        // Read after the play, so the card now in the grave is not counted and the draw must add
        // exactly cardNum, 2.
        int held = fight.Hero.HandNum;
        fight.Hero.heroData.cardNum = 2;
        AIRule.Instance.ePlayerShuffleType = rule;

        ((PlayerAI)fight.Battle.Controllers.GetRoleAI(isTargetPlayer: true)).DrawCardOnRound();
        fight.CatchUp();

        Assert.Equal((held + 2, grave), (fight.Hero.HandNum, fight.Hero.GraveNum));
        Assert.Equal(0, BattleViewManager_Cards.Instance!.Corrections);
    }

    [Fact]
    public void A_fight_begun_again_has_the_hero_and_the_hand_of_its_first_start()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var cell = PlayerData.Instance.CurrentMap!.GetAll(GridType.Enemy)[0];
        MapFights.Fight(cell.enermy!.monsterID, cell);
        string first = Opening();
        // A changed hp makes the difference visible: a restart that kept the present hero would
        // open with 1 instead of the first figure.
        PlayerData.Instance.Hero.hp = 1;

        LevelManager.Instance.RestartBattle();

        Assert.Equal(first, Opening());

        // Waits for the turn sign to come and go before reading, so that the opening hand is
        // dealt. The card ids are joined in hand order, so a reshuffled hand counts as different
        // too.
        string Opening()
        {
            game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI");
            var hero = BattleDataCenter.Instance.BattleDataPlayer;
            return $"{hero.heroData.hp} {RunRoads.FoughtCell!.x} {RunRoads.FoughtCell.y}: "
                + $"{string.Join(' ', hero.cardHands.Select(card => card.config.id))}";
        }
    }

    [Fact]
    public void Small_pieces_that_no_scene_holds_do_their_work()
    {
        using var fight = new FightFixture();
        var (area, table) = (BuffInUI.Instance!, BattleViewManager_Cards.Instance!.Table);
        // Spaces around an entry and the blank line between the two must both vanish from the
        // list.
        area.HideIconBuff = " one \r\n\r\ntwo";
        Assert.Equal(["one", "two"], area.HideIconBuffList);

        var item = Templates.Current.Find("Battle/Spare/CombatEffect")!.Copy(area.Object).Get<CombatEffectItem>()!;
        item.SetInfo(BuffLogicManager.Poison, 3);
        Assert.Equal((true, "3"), (item.Object.ActiveSelf, item.ResiduetTurn.Text));

        var note = area.Object.Add<BattleUI_ChangeDesKey>();
        note.Text = fight.Hud("TextPlayerTurn").Get<LocalizedText>()!;
        note.SetTextByKey("UIConfirm");
        Assert.Equal(LocalizationManager.Instance.GetString("UIConfirm"), note.Text.Text);

        var card = table.PlayerZone._Hand.Cards[0];
        // The card goes to the effects layer and back, and its parent shows that it returned to
        // the creator's object.
        BattleView_CardAction.Send(card.Object, table.Creator.Effects);
        BattleView_CardAction.SendToHandZone(card);
        Assert.Same(table.Creator.Object, card.Object.Parent);

        Assert.True(BattleCardLogicManager.IsCanPlayCard(card.CardData, fight.Hero));
        // The card and hero stay the same, so only the lack of action points can turn the answer
        // to false.
        fight.Hero.Action = 0;
        Assert.False(BattleCardLogicManager.IsCanPlayCard(card.CardData, fight.Hero));

        table.PlayerZone._Deck.PlayBlinkEffect();
        // One child is the blink effect alone; a card left behind by the sending above would make
        // it two.
        Assert.Equal(1, table.Creator.Effects.ChildCount);

        var below = new SceneObject("Below").Add<Picture>();
        var above = new SceneObject("Above", below.Object).Add<Picture>();
        above.Object.Add<CardLayerSetter>();
        // The setter puts its picture one above the parent's order, 7 + 1 = 8. The wait covers
        // this and the end of the teleport, after which the animator is back at Idle.
        below.Order = 7;
        fight.Scene.PlayerAnimator!.PlayTeleportEndAnim();
        fight.Game.Wait(1.2);
        Assert.Equal((8, "Idle"), (above.Order, fight.Scene.PlayerAnimator.State));
    }

    [Fact]
    public void Passing_signs_come_and_go()
    {
        using var fight = new FightFixture();
        BattleConfig.Instance.isAddBuffAnimInQueue = true;
        fight.Do("AddBuff;68;3@Enemy");
        Assert.True(PlayedGame.Shows("buffAnimationIcon"));

        FXPool.Instance!.AddStringToSelf("-12", Color.White);
        FXPool.Instance.AddStringToSelf("-13", Color.White);
        // Popping releases the queued numbers one after another: at once only "-12" is there, and
        // "-13" has joined it 0.4 later.
        BattleExtern.PopSelfFloatings(isPlayer: true, isBuff: false);
        Assert.Equal(["-12"], Numbers());
        // Stars are numbered from 0, so a count of 2 shows Star0 and Star1 but not Star2.
        Util_UIAnimation.PlayDizzAnimation(2, Templates.Current.Find("Battle/Spare/StunPoints")!, fight.Hud("Stun"));
        fight.Game.Wait(0.4);
        Assert.Equal(["-12", "-13"], Numbers());
        Assert.Equal((true, false), (PlayedGame.Shows("Stun/Star1"), PlayedGame.Shows("Stun/Star2")));

        fight.Game.Wait(2);
        Assert.False(PlayedGame.Shows("buffAnimationIcon") || PlayedGame.Shows("Stun/Star0"));

        SceneObject? mine = null;
        bool isOver = false;
        FXPool.Instance.GetEffectsByName("EffectsHeal", copy => mine = copy);
        // The played copy becomes the pool's last child and removes itself when done, calling
        // back. The copy fetched by GetEffectsByName stays alive and is last again.
        FXPool.Instance.PlayEffectsByName("EffectsHeal", Vector3.One, () => isOver = true);
        Assert.Equal(Vector3.One, FXPool.Instance.Object.Children.Last().Position);
        fight.Game.Wait(2);
        Assert.True(isOver && mine.IsAlive());
        Assert.Same(mine, FXPool.Instance.Object.Children.Last());

        static string[] Numbers() =>
            [.. Util_UIAnimation.Instance!.Object.GetAllBelow<SceneText>().Select(text => text.Text).Where(text => text.StartsWith('-'))];
    }

    [Fact]
    public void Prayers_count_down_and_all_that_run_out_go()
    {
        using var fight = new FightFixture();
        var (area, row) = (BuffInUI.Instance!, ConfigureManager.Instance.Getbuff(68)!);
        // Layers 1, 1, 3, 2 fall to 0, 0, 2, 1. The two that run out are neighbours, so a forward
        // loop that removes as it goes would skip the second. An icon with one layer left shows an
        // empty text.
        area._PlayerPrayList.AddRange(new[] { 1, 1, 3, 2 }
            .Select(layers => BattleView_BuffManager.CreateBuffIcon(row, layers, area.Object)));

        area.DecrementPrayers(isPlayerPrayers: true);
        // A name that matches no icon must leave the list as it is.
        area.DeletePrayBuff("no such prayer", isPlayerBuff: true);

        Assert.Equal(["2", ""], area._PlayerPrayList.Select(icon => icon.Count.Text));
    }

    [Theory]
    [InlineData(EntityStatus.Type.Drawing, true)]
    [InlineData(EntityStatus.Type.Dead, false)]
    public void A_status_forbids_what_its_column_says(EntityStatus.Type type, bool isAllowed)
    {
        var status = new EntityStatus();
        status.setStatus(type);

        // The columns hold text, and "True" and "FALSE" must both be understood whatever their
        // case.
        Assert.Equal(isAllowed, ActionPassCheck.CanDo(new ActionPassCheckConfig { Drawing = "True", Dead = "FALSE" }, status));
    }
}
