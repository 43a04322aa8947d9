/*
 * Plays the tutorial as a newcomer would, so that tests can run it to the end, disturb it or
 * restart it midway. Play repeats a cycle of waiting, noting the current step, letting the test
 * interfere and then making one Move. Move looks at the top window, or at the map or battle if
 * there is none, and clicks, walks, plays a card or presses Escape. Tests may pass Fidget to Play
 * as the mischief and call Restart to go on from the stored preferences. The owner must dispose
 * it, which closes the game.
 */
namespace Dusmere.Game.Tests.Tutorial;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.Guide;
using Dusmere.Guide.UI;
using Dusmere.QellData;
using Xunit;

/// <summary>A newcomer before the tutorial, who does what the screen asks of him. Tests add his mischief.</summary>
internal sealed class Pupil : IDisposable
{
    /// <summary>
    /// Bounds a run that no longer gets anywhere. With 0.25 seconds waited before a move, it allows
    /// at least 625 seconds of waiting.
    /// </summary>
    private const int MostMoves = 2500;

    /// <summary>
    /// Seeded so that a failing run can be repeated. An additional draw anywhere shifts all that
    /// follow for the same seed.
    /// </summary>
    private readonly Random chance;

    public Pupil(int seed = 1)
    {
        chance = new Random(seed);
        Game = Start(null);
    }

    public PlayedGame Game { get; private set; }

    /// <summary>He walks past chest and pool, straight to the next monster.</summary>
    public bool IsInAHurry { get; init; }

    /// <summary>The steps that he has come to.</summary>
    public HashSet<Type> Seen { get; } = [];

    public static GuideManager Manager => GuideManager.Instance;

    /// <summary>From 1 to 9.</summary>
    public static int Stage => Manager.Data!.currentStage + 1;

    public static Window? Top => PopupWindowManager.Instance.GetTopWindow();

    /// <summary>Plays until something holds, by default the tutorial's end. Before each move he may do something else.</summary>
    public void Play(Func<bool>? until = null, Action? mischief = null)
    {
        // The pattern also covers missing Data, which counts as not finished.
        until ??= static () => Manager.Data is { isComplete: 1 };
        for (int move = 0; !until(); move++)
        {
            // The message is built on each pass, even when the check holds, so whatever it reads
            // must tolerate a missing stage or window.
            Assert.True(
                move < MostMoves,
                $"stuck in stage {Manager.Data?.currentStage + 1} at step {Manager.CurrentStage?.CurrentStep} under {Top}");
            Game.Wait(0.25);
            // A negative step would be an invalid index, so nothing is noted until a step has
            // begun.
            if (Manager.CurrentStage is { CurrentStep: >= 0 } stage)
            {
                Seen.Add(stage.Steps[stage.CurrentStep].GetType());
            }

            mischief?.Invoke();
            // Asked again because the mischief may have reached the goal, and a further move could
            // lead away from it.
            if (!until())
            {
                Move();
            }
        }
    }

    /// <summary>Closes the program and starts it again.</summary>
    public void Restart()
    {
        // The store has to be taken before the game is disposed, since the new game gets its own
        // and the old content is copied into that.
        var stored = Preferences.Current;
        Game.Dispose();
        Game = Start(stored);
    }

    /// <summary>A click or two anywhere or on any button, or the back key.</summary>
    public void Fidget()
    {
        // In the pause he might leave the tutorial, as he may.
        if (!Manager.IsGuiding || PlayedGame.Shows("BtnPassGuide"))
        {
            return;
        }

        var controls = GameLoop.Current.Scenes.FindAll<Control>();
        // Draws 0 to 4, and nothing happens for 3 and 4, so he is quiet at least two times in
        // five. The count is checked before a control is drawn, as an empty list has no index 0. A
        // drawn control without a place on the screen is also let pass.
        switch (chance.Next(5))
        {
            case 0:
                Game.Play("key Escape");
                break;
            case 1 when controls.Count > 0 && InputScript.PlaceOf(controls[chance.Next(controls.Count)].Object) is { } place:
                Game.Click(place, times: 2);
                break;
            case 2:
                // The upper bound is exclusive, so this is one click or two.
                Game.Click(new Vector2(chance.Next(Screen.Current.Width), chance.Next(Screen.Current.Height)), chance.Next(1, 3));
                break;
        }
    }

    public void Dispose() => Game.Dispose();

    private static PlayedGame Start(IPreferenceStore? stored) => new(isNewcomer: true, prepare: () =>
    {
        if (stored is not null)
        {
            Preferences.Current.ReplaceAll(stored);
        }

        // Set after the stored preferences are copied, which would otherwise replace it.
        Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, 1);
        LevelManager.IsJumpStartMovieForever = true;
    });

    private void Move()
    {
        // No input while clouds pass or a cover lies on top. The move is spent, and the wait in
        // Play lets time go on.
        if (PassCloudManager.Instance.IsPassing || Top is GuideCover)
        {
            return;
        }

        // The order of the cases decides. Particular windows stand before the plain GuideWindow,
        // whose pause is closed before its spot is clicked, and unknown windows come last: a
        // prompt gets its first answer, others Escape. With no window open, pause and side views
        // are left first, and the battle cases are reached only when there is no map.
        switch (Top)
        {
            case UIMainMenu or UIOneButtonTipForGuide or UITwoButtonTipWndProTransparent or GuideUIRestart:
                Click(Top is UIMainMenu ? "BtnStart" : Top is GuideUIRestart ? "BtnAgain" : "BtnOK");
                break;
            case GuideWindow when PlayedGame.Shows("BtnPassGuide"):
                Game.Play("key Escape");
                break;
            case GuideTipMove:
                Click("Cell3_9");
                break;
            case GuideUIViewPlayerCard or GuideUITipPlayCard:
                PlayACard();
                break;
            case GuideWindow:
                Click("Spot");
                break;
            case not null when ScreenRunStage.Top is { } prompt:
                prompt.Answers.First().Give();
                break;
            case not null:
                Game.Play("key Escape");
                break;
            case null when PlayedGame.Shows("BtnPassGuide") || PlayedGame.Shows("BtnFire") || PlayedGame.Shows("BtnReturn"):
                Game.Play("key Escape");
                break;
            case null when MapGenerator.Instance is { } map:
                Walk(map.Visit);
                break;
            case null when BattleDataCenter.Instance is { IsSetUp: true, isPlayerRound: true } && PlayedGame.Shows("Hand/Slot0"):
                PlayACard();
                break;
            default:
                Click("BtnEndTurn");
                break;
        }
    }

    private void Walk(Exploration visit)
    {
        var monster = Array.Find(
            [GuideCells.FirstMonster, GuideCells.SecondMonster, GuideCells.ThirdMonster],
            static cell => cell.gridType == GridType.Enemy);
        string? goal = IsInAHurry ? null : InputScript.Find("GuideArrow")?.Parent!.Name;
        // A shown function button comes first, then an awake boss, then the cell under the guide
        // arrow, then the first of the three monsters still standing. In a hurry the arrow is
        // ignored. With no monster left the path names no cell, and the missing target makes Click
        // do nothing.
        Click(PlayedGame.Shows("BtnFunc") ? "BtnFunc" : visit.Boss.IsAwake ? "BtnChallengeBoss" : goal ?? $"Cell{monster?.x}_{monster?.y}");
    }

    private void PlayACard()
    {
        var hero = BattleDataCenter.Instance.BattleDataPlayer;
        // Takes the first card he can afford. FindIndex gives -1 when the hand is empty or too
        // dear, and then the turn is ended.
        int slot = hero.cardHands.FindIndex(card => card.TempActionCost <= hero.Action);
        if (slot < 0)
        {
            Click("BtnEndTurn");
        }
        else if (InputScript.Find($"Hand/Slot{slot}") is { } card && InputScript.PlaceOf(card) is { } place)
        {
            Input.Current.MovePointer(place);
            // The card is dragged up in two steps between press and release, so that the game sees
            // a movement and not a click.
            Game.Play("button down\npoint 0 130\npoint 0 130\nbutton up");
        }
    }

    private void Click(string path)
    {
        // A target that is missing or has no place is passed over, not reported, because it may
        // appear by the next move. If it never does, the limit in Play ends the test.
        if (InputScript.Find(path) is { } target && InputScript.PlaceOf(target) is { } place)
        {
            Game.Click(place);
        }
    }
}
