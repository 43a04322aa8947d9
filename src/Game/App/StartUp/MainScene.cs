namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>In every scene but the first: brings up what a scene needs when it is opened alone.</summary>
public sealed class MainScene : Component
{
    protected override void OnCreated()
    {
        if (!ConfigureManager.Instance.allLoaded)
        {
            GameConfig.Instance.Init();
            ConfigureManager.Instance.LoadNow();
            StartObstacle.Check();
            foreach (var step in StartSteps.All)
            {
                step.Run();
            }
        }
    }
}
