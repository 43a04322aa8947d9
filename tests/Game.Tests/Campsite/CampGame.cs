namespace Dusmere.Game.Tests.Campsite;

using System;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A game that stands in the camp with all its houses.</summary>
public abstract class CampGame : WatchedGame
{
    private readonly string folder = Directory.CreateTempSubdirectory("dusmere").FullName;

    protected CampGame() => Host = Start();

    protected HeadlessHost Host { get; private set; }

    protected static CampsiteManager Camp => CampsiteManager.Find()!;

    protected static AccountData Account => AccountDataManager.Instance.AccountData;

    protected static PopupWindowManager Windows => PopupWindowManager.Instance;

    protected static bool TakesTaps => Camp.MapClick!.Enabled;

    protected override void End()
    {
        Host.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    protected static JobData Job(Job_Type type) => AccountDataManager.Instance.GetJob(type)!;

    protected static bool Shows(string path) => InputScript.Find(path) is not null;

    /// <summary>Whether the text of a key stands on the screen.</summary>
    protected static bool Says(string key) => LocalizationManager.Instance.GetString(key) is { Length: > 0 } text
        && GameLoop.Current.Scenes.FindAll<Label>().Any(label => label.Text.Contains(text, StringComparison.Ordinal));

    protected static void Raise(BaseEvent e) => EventCenter.instance.Raise(e);

    protected static void Speak(SystemLanguage language)
    {
        LocalizationManager.Instance.SetLan(language);
        Raise(new LanguageResetEvent());
    }

    /// <summary>Clicks where an object is at first, whatever lies there or comes to lie there.</summary>
    protected void Click(string path, int times) => Click(InputScript.Find(path)!, times);

    protected void Click(SceneObject target, int times)
    {
        Input.Current.MovePointer(InputScript.PlaceOf(target)!.Value);
        for (int i = 0; i < times; i++)
        {
            Input.Current.PressPointer();
            Host.Run(0.05);
            Input.Current.ReleasePointer();
            Host.Run(0.05);
        }
    }

    protected void OpenHeroChoice() => Host.Play("tap Altar\nuntil UIPickCharactorsNew\nwait 1");

    /// <summary>Ends the game and starts another with what it has stored.</summary>
    protected void Restart()
    {
        Host.Dispose();
        Host = Start();
    }

    /// <summary>Starts again as after a power cut: with what had reached the disk, and nothing of what an orderly end would save.</summary>
    protected void Kill()
    {
        string store = Path.Combine(folder, "preferences");
        byte[]? stored = null;
        while (stored is null)
        {
            try
            {
                stored = File.ReadAllBytes(store);
            }
            catch (IOException)
            {
                // It is being replaced just now.
            }
        }

        Host.Dispose();
        File.WriteAllBytes(store, stored);
        Host = Start();
    }

    private HeadlessHost Start()
    {
        var host = new HeadlessHost(StartOptions.Parse(["--data", folder, "--scene", "Campsite_new"], GameStart.OptionNames));
        Watch(warnings: true);
        GameStart.Begin(host.Options);
        AntiAddictionManager.Instance.ResumeCount();
        host.Run(1.1);
        return host;
    }
}
