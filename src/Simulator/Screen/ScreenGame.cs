namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>One start of the program on the headless host, with somebody before it who does what a player decides.</summary>
internal sealed class ScreenGame : IDisposable
{
    private const int MostRounds = 200;
    private const int OneLookIn = 40;

    private readonly HeadlessHost host;
    private readonly IRunPlayer player;
    private readonly Func<int, bool> isHastyOnceIn;
    private readonly WindowHand windows;
    private readonly MapHand map;
    private readonly FightHand fight;

    public ScreenGame(
        IRunPlayer player,
        IPreferenceStore stored,
        string? pictures,
        Func<int, bool> isHastyOnceIn,
        string? folder = null,
        bool isNewcomer = false)
    {
        host = new HeadlessHost(StartOptions.Parse(["--fast"]));
        DataFolder.Current = folder ?? DataFolder.Current;
        (this.player, this.isHastyOnceIn) = (player, isHastyOnceIn);
        Mouse = new Mouse(host) { Stutters = () => isHastyOnceIn(2) };
        Album = new Album(pictures, host);
        (windows, map, fight) = (new(Mouse, Album), new(Mouse, Album), new(Mouse, Album));
        EngineConsole.Current.OutputEnabled = false;
        Promises = new Promises(isOnScreen: true);
        Preferences.Current.ReplaceAll(stored);
        Preferences.Current.SetInt("Language", (int)SystemLanguage.Chinese);
        Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, 1);
        LevelManager.IsJumpStartMovieForever = true;
        if (!isNewcomer)
        {
            Guide.GuideManager.Instance.PassOverEverything();
        }

        GameStart.Begin(host.Options);
    }

    public Mouse Mouse { get; }

    public Album Album { get; }

    /// <summary>Compares what the hands and bars of the fights show with what comes of it.</summary>
    public Promises Promises { get; }

    public double Seconds => host.Loop.Clock.UnscaledNow;

    public bool IsCleared { get; private set; }

    /// <summary>The player is asked something that has more than one answer.</summary>
    private static bool IsAtDecision =>
        ScreenRunStage.Top is { } prompt ? prompt.Answers.Skip(1).Any() : MapHand.IsReady || FightHand.IsReady;

    /// <summary>The last boss has fallen, and the tale is being closed.</summary>
    public static bool IsInEnding => PopupWindowManager.Instance.Find<UIPassShare>() is not null;

    public static IReadOnlyList<string> Errors => ErrorWatch.Current!.Unexpected;

    // The last spread of a won run begins behind its film.
    public static bool IsAsked => ScreenRunStage.Top is not null && Top is not UIPassShare { Mask.Object.ActiveSelf: true };

    public static bool IsCampFree => IsInCamp && Top is null && Mouse.FreePlaceOf(Mouse.Find("BtnSet")) is not null;

    private static Window? Top => PopupWindowManager.Instance.GetTopWindow();

    private static bool IsInCamp => !PassCloudManager.Instance.IsPassing && CampsiteManager.Find() is not null && Top is not UIMainMenu;

    public string Whereabouts => $"{host.Loop.Scenes.Active.Name} {Top?.Object.Name} {ScreenRunStage.Top?.GetType().Name}";

    public void EnterCamp()
    {
        Mouse.Until(static () => Mouse.Find("UIMainMenu") is not null, "the title");
        Mouse.Wait(1.2);
        Album.Keep("title");
        Mouse.Tap("UIMainMenu/BtnStart");
        Mouse.Wait(2);
    }

    /// <summary>Goes on with the stored run: a tale at the altar, the other modes without a tap.</summary>
    public void Continue(GameMode mode)
    {
        if (mode != GameMode.NormalMode)
        {
            DataCenter.Instance.ChangeGameMode(mode);
            RunRoads.ContinueGame();
            return;
        }

        while (Mouse.Find("UIPickCharactorsNew") is null)
        {
            // The camp may have news first.
            Mouse.Until(static () => Top is not null || Mouse.FreePlaceOf(Mouse.Find("Altar")) is not null, "the altar");
            (Top is null ? () => Mouse.Tap("Altar") : (Action)Mouse.Escape)();
            Mouse.Wait(1);
        }

        Album.Keep("continue", 2);
        Mouse.Press("BtnContinue");
    }

    /// <summary>There is something that the player could do.</summary>
    public static bool IsPlayersTurn =>
        !PassCloudManager.Instance.IsPassing && (IsAsked || Top is UIStartGameMovie || MapHand.IsReady || FightHand.IsReady || IsInCamp);

    /// <summary>Lets time pass until there is something to do.</summary>
    public void WaitForTurn() => Mouse.Until(static () => IsPlayersTurn, "anything that the player could do");

    /// <summary>Does one thing; false when the hero is home.</summary>
    public bool Step()
    {
        WaitForTurn();
        IsCleared |= IsInEnding;
        if (IsAsked)
        {
            Answer(ScreenRunStage.Top!);
        }
        else if (Top is UIStartGameMovie film)
        {
            Album.Keep(film.Object.Name, 3);
            Mouse.Tap(film.Object);
            Mouse.Wait(1);
        }
        else if (IsInCamp)
        {
            Album.Keep(IsCleared ? "camp-after-victory" : "camp-after-defeat", 2);
            return false;
        }
        else if (isHastyOnceIn(OneLookIn))
        {
            (MapHand.IsReady ? map.LookAround : (Action)fight.LookAround)();
        }
        else if (MapHand.IsReady)
        {
            map.Move(player);
        }
        else if (BattleDataCenter.Instance.CurrentRoundNum > MostRounds)
        {
            fight.GiveUp();
        }
        else
        {
            fight.Move(player);
        }

        return true;
    }

    /// <summary>False when the run is over before that.</summary>
    public bool GoOnToADecision(Action afterEachStep)
    {
        for (WaitForTurn(); !IsInEnding && RunRoads.CanContinue(PlayerData.Instance.Job); WaitForTurn())
        {
            afterEachStep();
            if (IsAtDecision)
            {
                return true;
            }

            Step();
        }

        return false;
    }

    public void Dispose() => host.Dispose();

    private void Answer(Prompt prompt)
    {
        Mouse.Wait(0.05);
        if (prompt != ScreenRunStage.Top || !IsAsked)
        {
            return;
        }

        Album.Keep($"{Top!.Object.Name}-{prompt.GetType().Name}", prompt is ScoreNotice ? 6 : 1.5);
        if (prompt != ScreenRunStage.Top || Top is null)
        {
            // Some notices close by themselves while their picture is taken.
            return;
        }

        if (Top.Object.GetBelow<HousePurse>() is { IsOn: true } purse && PlayerData.Instance.Hero is var hero)
        {
            ScreenFault.Compare("the purse", $"{hero.hp}/{hero.maxhp} {hero.coin}", $"{purse.Life.Text} {purse.Gold.Text}");
        }

        windows.Give(prompt, player.Choose(prompt), prefersKey: isHastyOnceIn(3));
    }
}
