/*
 * Stops and resumes drawing through the cameras' Enabled flag; no earlier state is kept, so
 * Recover enables every camera found.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class GameConfig
{
    /// <summary>Nothing is drawn until <see cref="Recover"/>.</summary>
    public void Pause() => SwitchCameras(false);

    public void Recover() => SwitchCameras(true);

    private static void SwitchCameras(bool isOn) =>
        GameLoop.Current.Scenes.FindAll<Camera>(includeHidden: true).ForEach(camera => camera.Enabled = isOn);
}
