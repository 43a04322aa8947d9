/*
 * Plays a fight through the screen, one move for each call of Move, and checks the screen against
 * the rules on the way. The static properties tell whether a fight is there and whether it waits
 * for the player; Move and the others need the card table to exist. An open choice of cards comes
 * first and takes up the whole call. Otherwise the state, the hand and its numbers are compared
 * before the player is asked, so that a mismatch is met before the next move changes things.
 */
namespace Dusmere.Simulator;

using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Makes the moves of a fight: drags cards, taps skills and offered cards, ends the turn.</summary>
internal sealed class FightHand(Mouse mouse, Album album)
{
    /// <summary>
    /// The same pull for each card, whatever it is aimed at.
    /// </summary>
    private static readonly Vector2 Throw = new(0, 240);

    /// <summary>The fight waits for the player, and shows all that has happened.</summary>
    public static bool IsReady =>
        BattleViewManager_Cards.Instance is { } table && !PassCloudManager.Instance.IsPassing && PopupWindowManager.Instance.Count == 0
        && (table.Choice.IsOpen
            || (table.IsCardCanOpera && BattleView_FightScene.Instance is { Stage.IsIdle: true } && BattleUINew.Instance!.IsCaughtUp));

    /// <summary>The player may play a card or end his turn, though something may still be moving.</summary>
    public static bool IsHandFree => BattleViewManager_Cards.Instance is { IsCardCanOpera: true, IsPlayerDrawingAnim: false }
        && !PassCloudManager.Instance.IsPassing && PopupWindowManager.Instance.Count == 0;

    /// <summary>
    /// A prompt on top of the stage means that the fight no longer has the player's attention, even
    /// if its table still exists.
    /// </summary>
    public static bool IsInFight => BattleViewManager_Cards.Instance is not null && ScreenRunStage.Top is null;

    public static bool IsChoosing => BattleViewManager_Cards.Instance is { Choice.IsOpen: true };

    private static BattleViewManager_Cards Table => BattleViewManager_Cards.Instance!;

    private static BattleDataCenter Battle => BattleDataCenter.Instance;

    public void Move(IBattlePlayer player)
    {
        if (Table.Choice.IsOpen)
        {
            Choose(player);
            return;
        }

        string when = $"round {Battle.CurrentRoundNum} against {Battle.Fight.MonsterId}";
        ScreenFault.Compare(when, ScreenReading.FightByTheRules(Battle), ScreenReading.FightOnScreen());
        // Read before the fresh numbers are asked for, so that the comparison below holds an
        // earlier reading against a later one.
        string shown = ScreenReading.HandNumbers(Battle, isFresh: false);
        // Matches just when there are no differences and no corrections: the empty list adds
        // nothing before "0 put right", while a single difference would stand in front of it.
        ScreenFault.Compare(
            $"the cards in {when}",
            "0 put right",
            $"{string.Join('\n', Table.Differences())}{Table.Corrections} put right");
        ScreenFault.Compare($"the numbers on the cards in {when}", ScreenReading.HandNumbers(Battle, isFresh: true), shown);
        // By name there is one picture for each hero, floor and kind of fight, and Keep does
        // nothing when the file is already there.
        if (Battle.CurrentRoundNum == 3)
        {
            string boss = RunRoads.FoughtCell == PlayerData.Instance.CurrentMap!.bossGrid ? "-boss" : "";
            album.Keep($"fight-{(Job_Type)PlayerData.Instance.Hero.job}-floor{PlayerData.Instance.Floor.level}{boss}");
        }

        switch (player.NextMove(Battle))
        {
            case { Card: { } card }:
                // Counts the cards before the wanted one, so the third card of the hand is Slot2.
                // A card that isn't in the hand would give the number after the last slot.
                string slot = $"Hand/Slot{Table.Table.PlayerZone._Hand.Cards.TakeWhile(view => view.CardData != card).Count()}";
                // The forecast on the life bar belongs to the card under the pointer, so the
                // pointer must rest there before it is read.
                mouse.Point(slot);
                ScreenFault.Compare(
                    $"the life bar above {card.config.name} in {when}",
                    ScreenReading.ForecastByTheRules(card),
                    ScreenReading.ForecastOnScreen());
                mouse.Drag(slot, Throw);
                break;
            case { Skill: { } skill }:
                // The tap opens the skill, and BtnFire then uses it; the picture is taken in
                // between, while it is still open.
                mouse.Tap(ScreenReading.Hud("Skill").GetAllBelow<SkillItem_Use>().First(slot => slot.ActiveSkill == skill).Object);
                album.Keep("fight-skill");
                mouse.Press("BtnFire");
                break;
            default:
                // An answer with neither card nor skill ends the turn.
                mouse.Press("BtnEndTurn");
                break;
        }
    }

    /// <summary>Opens what only shows, and closes it again.</summary>
    public void LookAround()
    {
        // With a choice open, the piles and the menu are left alone.
        if (!Table.Choice.IsOpen)
        {
            mouse.Tap("PlayerDeck");
            album.Keep("fight-pile");
            mouse.Escape();
            mouse.Wait(0.5);
            // If the button is already there, the pause is open, and the menu needn't be tapped.
            if (Mouse.Find("BtnGoBack") is null)
            {
                mouse.Tap("BtnMainMenu");
            }

            album.Keep("fight-pause");
            mouse.Escape();
        }
    }

    public void GiveUp()
    {
        mouse.Tap("BtnMainMenu");
        mouse.Tap("BtnGiveUp");
        mouse.Tap("AbandonBtn");
    }

    private void Choose(IBattlePlayer player)
    {
        var row = Table.Choice;
        // A copy in the order of the row, so that a card's index here is also its place on the
        // screen.
        var offered = row.ShowingCardList.Select(static view => view.CardData).ToList();
        mouse.Wait(0.5);
        // The player answers with cards, and these are turned into places in the row.
        foreach (int place in player.ChooseCards(row.Request!, offered, row.Request!.NeedSelectNum).Select(card => offered.IndexOf(card)))
        {
            // A tap on one of the piles at the ends moves the row.
            for (int taps = 0; !row.ShowingCardList[place].Selected; taps++)
            {
                // Taps until the card shows as selected, and not at all if it already is. With 3
                // cards offered it may tap four times, for taps 0 to 3, before the fault is
                // thrown.
                mouse.Tap(taps <= offered.Count
                    ? Mouse.Find($"{row.Object.Name}/Offer{place}")!
                    : throw new ScreenFault($"card {place} of {offered.Count} cannot be chosen"));
            }
        }

        album.Keep("fight-choice");
        mouse.Press("BtnEnsure");

        // Left over the hand, the pointer would write a card's promise into the monster's bars.
        Input.Current.MovePointer(Vector2.One);
    }
}
