namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>
/// What makes it unsafe to play: without its tables the game would "repair" good runs, and without its store nothing played
/// would be kept.
/// </summary>
/// <param name="Key">The key of the text for the player.</param>
/// <param name="Cause">The same for the log.</param>
/// <param name="Place">The file or folder at fault.</param>
public sealed record StartObstacle(string Key, string Cause, string Place)
{
    private const int MostNamed = 3;

    /// <summary>To be asked once the tables are in, before any record is read. After an obstacle nothing is stored any more.</summary>
    public static StartObstacle? Check()
    {
        var tables = ConfigureManager.Instance.FailedFiles;
        StartObstacle? obstacle = Preferences.Current.Obstacle switch
        {
            StoreObstacle.SecondProgram =>
                new("UIStartSecondProgram", "Another copy of the game is using the data folder", DataFolder.Current),
            StoreObstacle.NoAccess =>
                new("UIStartSaveNoAccess", "No permission to read the saved game in", DataFolder.Current),
            StoreObstacle.Busy =>
                new("UIStartSaveBusy", "The saved game is locked by another program, or its disk fails, in", DataFolder.Current),
            StoreObstacle.LaterFormat =>
                new("UIStartSaveLater", "A later version of the game has written the save in", DataFolder.Current),
            _ when tables.Count > 0 =>
                new("UIStartTableFailed", "The game's content is missing or damaged:", string.Join('\n', tables.Order().Take(MostNamed))),
            _ => null,
        };
        if (obstacle is not null)
        {
            Preferences.Detach();
            EngineLog.Error($"{obstacle.Cause} {obstacle.Place}");
        }

        return obstacle;
    }
}
