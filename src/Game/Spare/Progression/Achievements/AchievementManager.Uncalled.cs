namespace Dusmere.Game;

using System.Linq;

public sealed partial class AchievementManager
{
    public void CompleteAllArchive()
    {
        Lists.completeArchivelist.AddRange(Lists.archiveHand.Except(Lists.completeArchivelist).ToList());
        Lists.archiveHand.Clear();
        Save();
    }
}
