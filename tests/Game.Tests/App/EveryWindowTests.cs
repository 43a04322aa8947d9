namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class EveryWindowTests
{
    [Fact]
    public void Windows_come_and_go_and_leave_nothing_behind()
    {
        string folder = Directory.CreateTempSubdirectory("dusmere").FullName;
        using (var host = new HeadlessHost(StartOptions.Parse(["--data", folder, "--scene", "Campsite_new"], GameStart.OptionNames)))
        {
            GameStart.Begin(host.Options);
            host.Play("wait 1");
            PopupWindowManager windows = PopupWindowManager.Instance;
            var left = new List<string>();
            foreach (Type type in typeof(Window).Assembly.GetTypes().Where(IsStacked))
            {
                OpenAndClose(type.Name);
                int objects = CountObjects();
                for (int i = 0; i < 20; i++)
                {
                    OpenAndClose(type.Name);
                }

                Step();
                if (CountObjects() > objects || windows.Count > 0)
                {
                    left.Add($"{type.Name}: {CountObjects() - objects} objects, {windows.Count} windows");
                    windows.HidePopupWindow(true);
                }
            }

            Assert.Empty(left);
        }

        Directory.Delete(folder, recursive: true);
    }

    private static bool IsStacked(Type type) => !type.IsAbstract && typeof(Window).IsAssignableFrom(type) && !typeof(UIPopupTipsWindow).IsAssignableFrom(type)
        && UIExtern.getPrefabPath(type) is { } path && Resources.Current.Exists("Templates/UI/Prefab/" + path);

    private static void OpenAndClose(string name)
    {
        PopupWindowManager windows = PopupWindowManager.Instance;
        Assert.True(windows.Open(name), name);
        Step();
        Window window = windows.GetTopWindow()!;
        window.Close();
        window.Close();
        Step();
        Step();
    }

    private static void Step()
    {
        GameLoop.Current.Frame(1 / 60.0);
        GameLoop.Current.EndFrame();
    }

    private static int CountObjects() => GameLoop.Current.Scenes.FindAll<Component>(includeHidden: true).Count;
}
