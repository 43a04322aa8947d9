namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class EveryWindowTests
{
    /// <summary>Windows that end by their own rules: a film is hurried first, a question wants an answer.</summary>
    private static bool ClosesByKey(Window window) => window is PopupWindow { CanCloseByBackKey: true } and not UIStartGameMovie and not UIMainMenu and not UITwoButtonTipWndPro;

    [Fact]
    public void Windows_come_and_go_and_leave_nothing_behind()
    {
        string folder = Directory.CreateTempSubdirectory("dusmere").FullName;
        using (var host = new HeadlessHost(StartOptions.Parse(["--data", folder, "--scene", "Campsite_new"], GameStart.OptionNames)))
        {
            GameStart.Begin(host.Options);
            host.Play("wait 1");
            var left = new List<string>();
            foreach (Type type in typeof(Window).Assembly.GetTypes().Where(IsStacked))
            {
                OpenAndClose(type.Name);
                Step();
                int objects = CountObjects();
                for (int i = 0; i < 4; i++)
                {
                    OpenAndClose(type.Name);
                }

                Step();
                if (CountObjects() > objects || PopupWindowManager.Instance.Count > 0)
                {
                    left.Add($"{type.Name}: {CountObjects() - objects} components, {PopupWindowManager.Instance.Count} windows");
                    PopupWindowManager.Instance.HidePopupWindow(true);
                }
            }

            Assert.Empty(left);
        }

        Directory.Delete(folder, recursive: true);
    }

    private static bool IsStacked(Type type) => !type.IsAbstract && typeof(Window).IsAssignableFrom(type) && !typeof(UIPopupTipsWindow).IsAssignableFrom(type)
        && UIExtern.getPrefabPath(type) is { } path && Resources.Current.Exists("Templates/UI/Prefab/" + path);

    /// <summary>By its close button, by the back key, and by code, twice each in a row.</summary>
    private static void OpenAndClose(string name)
    {
        PopupWindowManager windows = PopupWindowManager.Instance;
        Open();
        if (CloseButton() is { } button)
        {
            button.Click.Invoke();
            button.Click.Invoke();
            Step();
            Assert.True(windows.Count == 0, $"{name} stays open after its button");
            Open();
        }

        if (ClosesByKey(windows.GetTopWindow()!))
        {
            Input.Current.PressKey(Key.Escape);
            Step();
            Input.Current.ReleaseKey(Key.Escape);
            Step();
            Assert.True(windows.Count == 0, $"{name} stays open after the back key");
            Open();
        }

        Window window = windows.GetTopWindow()!;
        window.Close();
        window.Close();
        Step();

        void Open()
        {
            Assert.True(windows.Open(name), name);
            Step();
        }

        Button? CloseButton() => (windows.GetTopWindow()!.Object.Find("BtnClose") ?? windows.GetTopWindow()!.Object.Find("BtnBack"))?.Get<Button>();
    }

    private static void Step()
    {
        GameLoop.Current.Frame(1 / 60.0);
        GameLoop.Current.EndFrame();
    }

    private static int CountObjects() => GameLoop.Current.Scenes.FindAll<Component>(includeHidden: true).Count;
}
