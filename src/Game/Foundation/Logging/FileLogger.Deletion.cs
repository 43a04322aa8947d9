namespace Dusmere.Game;

using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;
using Dusmere.Engine;

public sealed partial class FileLogger
{
    /// <summary>Deletes all log files and starts the current one anew; gives the number of files found.</summary>
    public int DeleteSavedLogFiles()
    {
        lock (access)
        {
            Close();
            int count = 0;
            TryFile(() =>
            {
                if (Directory.Exists(PathOfLogFolder))
                {
                    string[] files = Directory.GetFiles(PathOfLogFolder, LogFiles);
                    count = files.Length;
                    foreach (string file in files)
                    {
                        TryFile(() => File.Delete(file));
                    }
                }

                Open();
            });
            return count;
        }
    }

    /// <summary>Deletes the log files of earlier launches in the background; lines that come meanwhile are dropped.</summary>
    public void DeleteSavedLogFilesInThread(Component host)
    {
        Close();
        host.StartRoutine(DeleteOldFiles());
    }

    private IEnumerator<Wait> DeleteOldFiles()
    {
        SetEnable(false);
        var game = GameContext.Current;
        var deletion = Task.Run(() =>
        {
            // Written here and not in the routine: its host may leave the scene before the files are gone.
            try
            {
                using (game.Enter())
                {
                    DeleteAllButCurrent();
                }
            }
            finally
            {
                SetEnable(true);
            }
        });
        while (!deletion.IsCompleted)
        {
            yield return Wait.Frame;
        }

        EngineConsole.Current.Log(deletion.IsCompletedSuccessfully ? "Delete Log Files Down" : "Delete Log Files Error");
    }

    private void DeleteAllButCurrent()
    {
        if (!Directory.Exists(PathOfLogFolder))
        {
            return;
        }

        string current = Path.GetFullPath(FullNameOfLog);
        foreach (string file in Directory.GetFiles(PathOfLogFolder, LogFiles))
        {
            bool isCurrent = Path.GetFullPath(file) == current;
            if (!isCurrent)
            {
                File.Delete(file);
            }

            EngineConsole.Current.LogFormat(LogKind.Log, isCurrent ? "Pass {0} {1}" : "Delete {0} {1}", Path.GetFileName(file), filename);
        }
    }

    private void SetEnable(bool value)
    {
        lock (access)
        {
            enable = value;
        }
    }
}
