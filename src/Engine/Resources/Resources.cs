namespace Dusmere.Engine;

using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using System.IO;
using System.Text;
using System.Threading;

/// <summary>
/// The read-only files that ship with the game, by path below the root folder: without extension and without regard
/// to case ("Language/zh-CN"). With extension a path means exactly that file. May be read from any thread.
/// </summary>
public sealed class Resources
{
    private readonly Lock gate = new();
    private string root = Path.Combine(AppContext.BaseDirectory, "Content");
    private volatile Index? index;

    /// <summary>The folder that holds them; the folder "Content" beside the program when nothing else is set.</summary>
    public string Root
    {
        get => root;
        set
        {
            root = Path.GetFullPath(value);
            index = null;
        }
    }

    public static Resources Current => GameContext.Current.Get<Resources>();

    public bool Exists(string path) => FindFile(path) is not null;

    /// <summary>The whole content of a file; none when there is no such file.</summary>
    public byte[]? Bytes(string path) => FindFile(path) is { } file ? File.ReadAllBytes(file) : null;

    /// <summary>The text of a file, read as UTF-8; none when there is no such file.</summary>
    public string? Text(string path) => FindFile(path) is { } file ? File.ReadAllText(file, Encoding.UTF8) : null;

    /// <summary>The place of a file on the disk, for readers that want to open it themselves.</summary>
    public string? FindFile(string path) => Known.Files.GetValueOrDefault(Normal(path));

    /// <summary>The paths, without extension, of all files in a folder and below it, in order of their names.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        string prefix = Normal(folder);
        prefix = prefix.Length == 0 ? "" : prefix + "/";
        var found = new List<string>();
        foreach (string path in Known.Paths)
        {
            if (path.StartsWith(prefix, StringComparison.OrdinalIgnoreCase))
            {
                found.Add(path);
            }
        }

        return found;
    }

    /// <summary>
    /// Reads a file on a worker and hands what was made of it to the main thread at the start of a later frame.
    /// A missing or unreadable file is logged and gives none.
    /// </summary>
    public void LoadLater<T>(string path, Func<byte[], T> read, Action<T?> whenDone) where T : class
    {
        var answers = GameContext.Current.Get<MainThread>();
        GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            T? made = null;
            try
            {
                if (Bytes(path) is { } bytes)
                {
                    made = read(bytes);
                }
                else
                {
                    EngineLog.Error($"There is no resource \"{path}\".");
                }
            }
            catch (Exception failure)
            {
                EngineLog.Exception(failure, path);
            }

            answers.Post(() => whenDone(made));
        });
    }

    private static string Normal(string path) => path.Replace('\\', '/').Trim('/');

    private Index Known
    {
        get
        {
            if (index is { } known)
            {
                return known;
            }

            lock (gate)
            {
                return index ??= Index.Of(root);
            }
        }
    }

    private sealed record Index(FrozenDictionary<string, string> Files, string[] Paths)
    {
        public static Index Of(string root)
        {
            var files = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
            var paths = new SortedSet<string>(StringComparer.OrdinalIgnoreCase);
            if (Directory.Exists(root))
            {
                string[] all = Directory.GetFiles(root, "*", SearchOption.AllDirectories);
                Array.Sort(all, StringComparer.Ordinal);
                foreach (string file in all)
                {
                    string path = Path.GetRelativePath(root, file).Replace('\\', '/');
                    if (path[0] == '.' || path.Contains("/.", StringComparison.Ordinal))
                    {
                        // Notes of the build, not for the game.
                        continue;
                    }

                    string bare = path[..^Path.GetExtension(path).Length];
                    files[path] = file;
                    files.TryAdd(bare, file);
                    paths.Add(bare);
                }
            }

            return new Index(files.ToFrozenDictionary(StringComparer.OrdinalIgnoreCase), [.. paths]);
        }
    }
}
