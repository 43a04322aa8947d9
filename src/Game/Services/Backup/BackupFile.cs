namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// A backup as text: one line of entries <c>name-kind-text-number;</c>. Nothing is escaped, since no key of the backup holds
/// either separator. The last entry is the line's checksum; a line without one is as good as it looks.
/// </summary>
public sealed class BackupFile
{
    /// <summary>Looks like any entry, so that a version without sums passes it over.</summary>
    private const string SumMark = "Sum-0-";

    private BackupFile(List<PrefKeyInfo> entries, bool isTorn) => (Entries, IsTorn) = (entries, isTorn);

    /// <summary>In the file's order; only those that this game's own list knows by name and kind.</summary>
    public IReadOnlyList<PrefKeyInfo> Entries { get; }

    /// <summary>Its end is missing, its sum is wrong, or the entry of a run is no entry any more.</summary>
    public bool IsTorn { get; }

    /// <summary>When it was made, as a web date. None for a text without that or without an account: it is no backup.</summary>
    public string? UploadTime => Find(PrefKeyCenter.KeyAccount) is not null && Find(PrefKeyCenter.KeyLastUploadTime) is { } time
        && DateTime.TryParseExact(time, "R", CultureInfo.InvariantCulture, DateTimeStyles.None, out _) ? time : null;

    /// <summary>The name of a copy tells when it was put aside.</summary>
    /// <param name="start">How the names of all copies of its kind begin.</param>
    public static string NameOfCopy(string start) => $"{start}{DeviceClock.Now:yyyyMMdd-HHmmss}.backup";

    public static byte[] Write(IEnumerable<PrefKeyInfo> entries)
    {
        string line = string.Concat(entries.Select(static entry =>
            FormattableString.Invariant($"{entry.KeyName}-{(int)entry.KeyType}-{entry.KeyValue}-{entry.KeyIntValue};")));
        return Encoding.UTF8.GetBytes($"{line}{SumMark}{SumOf(line)}-0;\n");
    }

    public static BackupFile Parse(string text)
    {
        var kinds = PrefKeyCenter.ReadAllPrefKey()
            .ToDictionary(static key => key.KeyName, static key => key.KeyType)
            .GetAlternateLookup<ReadOnlySpan<char>>();
        var entries = new List<PrefKeyInfo>();
        int sum = text.LastIndexOf(SumMark, StringComparison.Ordinal);
        bool isTorn = (!text.EndsWith(";\n", StringComparison.Ordinal) && !text.EndsWith(";\r\n", StringComparison.Ordinal))
            || (sum >= 0 && !text.AsSpan(sum + SumMark.Length).StartsWith(SumOf(text[..sum])));

        // One more than an entry has: it takes whatever is too much.
        Span<Range> fields = stackalloc Range[5];
        foreach (var range in text.AsSpan().Split(';'))
        {
            var piece = text.AsSpan(range);
            int count = piece.Split(fields, '-', StringSplitOptions.RemoveEmptyEntries);
            if (count == 0 || !kinds.TryGetValue(piece[fields[0]], out string? name, out var kind))
            {
                continue;
            }

            if (count == 4 && piece[fields[1]].ToString().ToInt() == (int)kind)
            {
                entries.Add(new PrefKeyInfo(name, kind, piece[fields[2]].ToString(), piece[fields[3]].ToString().ToInt()));
            }
            else
            {
                // A mark can be done without. A skipped run would leave this device's run under the other one's account.
                isTorn |= name.StartsWith(PrefKeyCenter.KeyRolePre, StringComparison.Ordinal);
            }
        }

        return new BackupFile(entries, isTorn);
    }

    private static string SumOf(string line) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(line)));

    private string? Find(string key) => Entries.LastOrDefault(entry => entry.KeyName == key)?.KeyValue;
}
