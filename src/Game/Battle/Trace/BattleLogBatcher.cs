/*
 * Collects trace lines in an open piece, logStrBattle, and moves it to a queue when the next line
 * can't join it. PrintNext takes from that queue only, in order, so the open piece waits until a
 * later Add closes it.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// Joins the lines of the battle trace into pieces and prints one piece a tick, so that a busy battle doesn't drown in
/// its own log. A line is never cut in two.
/// </summary>
public sealed class BattleLogBatcher
{
    private const int maxLogStrLength = 1000;
    private const int PrintInterval = 20;
    private const string ColorMark = "color";

    private readonly Queue<string> logList = new();
    private string logStrBattle = string.Empty;
    private Timer? timer;

    public void Add(string line)
    {
        bool isSpecial = line.Contains(ColorMark, StringComparison.Ordinal);
        if (line.Length > maxLogStrLength)
        {
            if (isSpecial)
            {
                // May be an empty text, which PrintNext skips at the cost of one tick.
                logList.Enqueue(logStrBattle);
                logList.Enqueue(line);
            }
            else
            {
                logList.Enqueue(logStrBattle + line);
            }

            // The long line is queued already, so the next piece starts empty.
            logStrBattle = string.Empty;
        }
        else if (isSpecial ? logStrBattle.Length == 0 || IsLastLineSpecial() : logStrBattle.Length + line.Length <= maxLogStrLength)
        {
            Append(line);
        }
        else
        {
            logList.Enqueue(logStrBattle);
            logStrBattle = line;
        }
    }

    internal void PrintNext(Timer t)
    {
        t.SetRepeatDuration(PrintInterval);
        if (logList.TryDequeue(out string? piece) && piece.Length > 0)
        {
            Debug.Log(piece);
        }
    }

    private bool IsLastLineSpecial()
    {
        // The search starts at the last line break, so text without one counts as not special.
        int lineEnd = logStrBattle.LastIndexOf('\n');
        return lineEnd >= 0 && logStrBattle.AsSpan(lineEnd).Contains(ColorMark, StringComparison.Ordinal);
    }

    private void Append(string line)
    {
        logStrBattle += line;
        if (!timer.IsAlive())
        {
            timer = TimerManager.Instance.addDelayTimerf(0, 0.1f, TestConfigManager.Instance.TimUp);
        }
    }
}
