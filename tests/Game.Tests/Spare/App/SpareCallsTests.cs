/*
 * Runs one theory over a table of named checks, where an entry pairs the stage that a game is
 * brought to with the method that makes the calls and looks at their effects. Names hands xUnit
 * only the keys; the test looks its entry up again, opens a game on that stage and passes it to
 * the check. A new check needs a method and an entry in Calls, and it may rely on nothing but its
 * stage.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Operations that nothing in the game calls, each by what it changes.</summary>
public sealed class SpareCallsTests
{
    private static readonly Dictionary<string, (SampleStage Stage, Action<PlayedGame> Check)> Calls = new()
    {
        ["a dropped result and a deck written into the book"] = (SampleStage.Run, RunIsChanged),
        ["a tile with other wares"] = (SampleStage.Run, TileShowsOneWare),
        ["an event passed to what lies below"] = (SampleStage.Run, EventIsPassed),
        ["the wheel opened from a costume"] = (SampleStage.Camp, CostumeIsRefreshed),
        ["the camera at a free place"] = (SampleStage.Camp, CameraGlides),
        ["a phone with a notch that is turned round"] = (SampleStage.Empty, PanelKeepsClear),
    };

    public static TheoryData<string> Names => [.. Calls.Keys];

    private static PlayerData Run => PlayerData.Instance;

    [Theory]
    [MemberData(nameof(Names))]
    public void A_call_that_no_flow_makes_still_does_its_work(string name)
    {
        using var game = PlayedGame.On(Calls[name].Stage);
        Calls[name].Check(game);
    }

    private static void RunIsChanged(PlayedGame game)
    {
        var book = AccountDataManager.Instance.AccountData.unlockCards;
        int known = book.Count;
        // Picks a card that the book does not know yet, since a known one would not make the book
        // grow when CreateNewHeroData writes the deck into it.
        Run.Hero.cards.Add(ConfigureManager.Instance.GetAllCard()!.Keys.First(id => book.TrueForAll(entry => entry.id != id)));
        Run.CreateNewHeroData();
        Assert.True(book.Count > known);

        // Set first, so that the null below is the work of EndCalculateStep.
        Run.Hero.battleResult = new BattleResult();
        Settlement.EndCalculateStep();
        Assert.Null(Run.Hero.battleResult);
    }

    private static void TileShowsOneWare(PlayedGame game)
    {
        WindowSamples.Find("UIEquipShopPanel")!.Open();
        game.Wait(0.8);
        // Climbs from the first tile found to its parent and takes the last child, which must
        // carry a ChoseItem itself.
        var tile = PlayedGame.Windows.GetTopWindow()!.Object.GetBelow<ChoseItem>()!.Object.Parent!.Children.Last().Get<ChoseItem>()!;
        tile.ShowCard(Run.Hero.cards[0]);
        game.Wait(0.1);
        Assert.Equal((Run.Hero.cards[0], false), (tile.Object.GetBelow<CardItem>()!._thiscardID, tile.TextName.Enabled));

        var medicine = ConfigureManager.Instance.GetAllMedicaments().Values.First();
        tile.ShowMedicine(medicine);
        game.Wait(0.1);
        // The same tile showed a card a moment ago, so changing wares must take the card away and
        // turn the name label back on.
        Assert.Null(tile.Object.GetBelow<CardItem>());
        Assert.Equal((medicine.GetName(), true), (tile.TextName.Text, tile.TextName.Enabled));
    }

    private static void EventIsPassed(PlayedGame game)
    {
        var window = PlayedGame.Windows.showPopupWindow<UIEmptyWin>()!.Object;
        var read = Templates.Current.Read;
        // Answers any path with this markup: an image wholly covered by a child that carries
        // PopEventUI. The usual reader is put back right after the copy, or later windows would be
        // built from this markup as well.
        Templates.Current.Read = static path => new TemplateFile(
            path, """<Image size="200"><Image name="Cover" size="200"><PopEventUI/></Image></Image>""");
        var below = Templates.Current.Find("Test")!.Copy(window);
        Templates.Current.Read = read;
        game.Wait(0.8);
        // Besides clicking, this leaves the pointer over the cover, and PassEvent is given that
        // pointer state below.
        game.Click(InputScript.PlaceOf(below.Find("Cover")!)!.Value);

        var cover = below.GetBelow<PopEventUI>()!;
        List<SceneObject> told = [];
        // Nothing has been listed for the cover, so the round with true should tell nobody and the
        // round with false the image below. Both rounds together must leave one entry.
        foreach (bool isListedOnly in (bool[])[true, false])
        {
            cover.isUseSpecialObj = isListedOnly;
            cover.PassEvent<Image>(Input.Current.Pointer.State, (image, _) => told.Add(image.Object));
        }

        Assert.Same(below, Assert.Single(told));
    }

    private static void CostumeIsRefreshed(PlayedGame game)
    {
        WindowSamples.Find("UISkin")!.Open();
        game.Wait(0.8);
        var entry = PlayedGame.Windows.GetTopWindow()!.Object.GetBelow<SkinItem>()!.Object.Parent!.Children.Last().Get<SkinItem>()!;
        entry.WatchAd();
        game.Wait(0.8);
        // Written straight into the account, so the label still shows its old text until Spin
        // refreshes the entry.
        AccountDataManager.Instance.GetJob(Job_Type.Warrior)!.skinId = entry.SkinConfig.ID;
        PlayedGame.Windows.Find<TrunTablePanel>()!.Spin();
        Assert.Equal(LocalizationManager.Instance.GetString("UISkinWorn"), entry.TextUnLock.Get<Label>()!.Text);
    }

    private static void CameraGlides(PlayedGame game)
    {
        var camera = GameLoop.Current.Scenes.Find<CampsiteCamera>()!;
        var place = new CampsiteCameraInfo { Position = new Vector3(1, 5, -9), Field = 30 };
        camera.GetCamerPosData(place);
        // Waits slightly longer than the glide lasts; the small tolerance allows for rounding in
        // the position.
        game.Wait(camera.TrackerTime + 0.1);
        Assert.True(Vector3.Distance(place.Position, camera.Object.Position) < 0.01f);
    }

    private static void PanelKeepsClear(PlayedGame game)
    {
        // Set before Init, so that the screen manager finds the notch when it is set up.
        Device.Current.HasNotch = true;
        ScreenManager.Instance.Init();
        var panel = new SceneObject("Panel");
        var place = panel.GetOrAddRect();
        panel.Add<NotchPanel>();
        (DeviceOrientation Held, float Left, float Right)[] turns =
        [
            (DeviceOrientation.FaceUp, 44, 0), (DeviceOrientation.LandscapeRight, 0, -44),
            (DeviceOrientation.FaceDown, 0, -44), (DeviceOrientation.LandscapeLeft, 44, 0),
        ];
        // The order matters, because a phone lying flat keeps the side it had before: FaceUp comes
        // first and gives the left side, FaceDown follows LandscapeRight and stays right. An
        // offset of 44 moves the left edge inwards, and -44 does the same for the right edge.
        foreach ((var held, float left, float right) in turns)
        {
            Device.Current.Orientation = held;
            game.Wait(0.1);
            Assert.Equal((left, right), (place.OffsetMin.X, place.OffsetMax.X));
        }
    }
}
