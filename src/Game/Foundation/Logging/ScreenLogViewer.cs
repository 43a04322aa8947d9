/*
 * Keeps the latest console messages in a queue and shows them in a label over the game. Add runs
 * on whichever thread logs and touches just the queue and the flag, under the lock; OnFrame then
 * joins the queue into the label, at most once a frame however many messages came. Enabling and
 * disabling the component shows or hides the sheet and starts or stops the listening.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Threading;
using Dusmere.Engine;

/// <summary>Shows the last lines of the engine console over the game. It never stands in the way of the pointer.</summary>
public sealed class ScreenLogViewer : Component, IFrameHook
{
    public const string ObjectName = "ScreenLogViewer";

    private const int MaxLines = 24;
    private const int MaxLineLength = 160;
    private const int FrontLayer = 31;

    private readonly Lock access = new();
    private readonly Queue<string> lines = new();
    private Label? text;
    private bool isChanged;

    public static ScreenLogViewer Create()
    {
        var root = new SceneObject(ObjectName) { Layer = FrontLayer };
        root.KeepAcrossScenes();
        var canvas = root.Add<Canvas>();
        canvas.SortingLayer = "LogLayer";
        canvas.TakesPointer = false;
        return root.Add<ScreenLogViewer>();
    }

    public void OnFrame()
    {
        lock (access)
        {
            // Until the label exists the flag stays set, so lines queued before that still get
            // shown.
            if (isChanged && text is not null)
            {
                text.Text = string.Join('\n', lines);
                isChanged = false;
            }
        }
    }

    protected override void OnCreated()
    {
        var sheet = AddFilling<Image>("Sheet", Object);
        sheet.Color = Color.Black.WithAlpha(0.4f);
        text = AddFilling<Label>("Text", sheet.Object);
        text.Color = Color.White;
        text.FontSize = 14;
        text.Align = TextAlignment.Left;
        text.AlignVertical = TextAnchor.Bottom;
        text.Layout.IsRich = false;
    }

    protected override void OnEnabled()
    {
        Object.Find("Sheet")?.SetActive(true);
        // Messages logged while the viewer is disabled are not collected, but lines queued earlier
        // stay.
        EngineConsole.Current.MessageLogged += Add;
    }

    protected override void OnDisabled()
    {
        Object.Find("Sheet")?.SetActive(false);
        EngineConsole.Current.MessageLogged -= Add;
    }

    private static T AddFilling<T>(string name, SceneObject parent) where T : InterfaceVisual, new()
    {
        var made = new SceneObject(name, parent) { Layer = FrontLayer };
        made.GetOrAddRect().Fill(8);
        var visual = made.Add<T>();
        visual.TakesPointer = false;
        return visual;
    }

    // Messages come from any thread.
    private void Add(string condition, string stackTrace, LogKind kind)
    {
        // Keeps the first line of the message and leaves the stack trace out: "a\nb" logged as an
        // error gives "[Error] a".
        string line = "[" + kind + "] " + condition.Split('\n')[0];
        lock (access)
        {
            lines.Enqueue(line[..Math.Min(line.Length, MaxLineLength)]);
            // One line came in, so removing one is enough: 24 grow to 25 and fall back to 24.
            if (lines.Count > MaxLines)
            {
                lines.Dequeue();
            }

            isChanged = true;
        }
    }
}
