/*
 * Gives a test a GameContext of its own, entered in the constructor and left in Dispose, so the
 * Current properties used by tests lead to this game while the stage lives. Objects come from Add
 * or Write and hang under the canvas by default. Nothing runs by itself: time passes through
 * Frame, which Try and Play call after each step of a script.
 */
namespace Dusmere.Engine.Tests.Interface;

using System;
using System.Numerics;
using Xunit;

/// <summary>A game with one camera and one canvas, played by script.</summary>
internal sealed class Stage : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;

    public Stage()
    {
        scope = game.Enter();
        Loop = GameLoop.Current;
        _ = Input.Current;
        Camera = new SceneObject("Camera").Add<Camera>();
        // Away from the origin, so scene objects must be placed relative to the camera to be seen.
        Camera.Object.Position = new Vector3(3, 4, 5);
        Canvas = new SceneObject("Canvas").Add<Canvas>();
        Root = Canvas.Object;
        Frame();
    }

    public GameLoop Loop { get; }

    public Camera Camera { get; }

    public Canvas Canvas { get; }

    public SceneObject Root { get; }

    /// <summary>
    /// One frame is 1/60 s of game time, whatever the real time.
    /// </summary>
    public void Frame(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            Loop.Frame(1 / 60.0);
            Loop.EndFrame();
        }
    }

    public T Add<T>(string name, float x, float y, float width, float height, SceneObject? parent = null) where T : Component, new()
    {
        var made = new SceneObject(name, parent ?? Root);
        var rect = made.GetOrAddRect();
        rect.AnchoredPosition = new Vector2(x, y);
        rect.Size = new Vector2(width, height);
        return made.Add<T>();
    }

    /// <summary>Makes objects as they are written in templates.</summary>
    public SceneObject Write(string template)
    {
        var templates = Templates.Current;
        // Forgets the template of an earlier Write, since each one is read under the same name,
        // "Test". The object made is called that too, so scripts can say "tap Test".
        templates.Clear();
        templates.Read = _ => new TemplateFile("Test.xml", template);
        return templates.Find("Test")!.Make("Test", Root);
    }

    public string? Try(string script)
    {
        var player = new InputScript(script, static _ => { });
        // Gives up after 2000 frames, about 33 s of game time, so a script that waits for
        // something that does not come cannot hang the test.
        for (int i = 0; i < 2000 && !player.IsDone; i++)
        {
            player.Step();
            Frame();
        }

        return player.Failure;
    }

    public void Play(string script) => Assert.Null(Try(script));

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }
}
