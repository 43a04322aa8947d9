/*
 * Measures opening and scrolling for four books of the game, one after the other in the same
 * window. Run enters the camp, unlocks all entries and opens the library; Read then opens one
 * book, waits until its pictures are complete, and scrolls each tab frame by frame. Each book
 * prints a line, and the peak memory at the end covers the whole process.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Opens every book, completely filled, in a real window and scrolls through all its tabs.</summary>
internal static class BooksBenchmark
{
    private const float UnitsAFrame = 30;

    public static int Run(string[] options) => GameWindow.Run("books", ["--scene", "Campsite_new", .. options], static host =>
    {
        host.Play("wait 3");
        AccountDataManager.Instance.TestUnlockAllBook();
        host.Play("tap Library\nuntil BtnCardBook\nwait 1");
        Console.WriteLine("book           entries   opens in   usual frame   longest frame  (ms, limit 33)   MB (limit 400)");
        Read<UIDeckBook>(host);
        Read<UIRuneBook>(host);
        Read<UIEquipBook>(host);
        Read<UIMonsterBook>(host);
        Console.WriteLine($"most memory at any time: {Process.GetCurrentProcess().PeakWorkingSet64 >> 20} MB");
    });

    private static void Read<T>(Host host) where T : UIHandBookPanelBase
    {
        // Taken before the window is created, so that building it counts as part of the opening.
        var start = FrameTime.Now();
        var book = PopupWindowManager.Instance.showPopupWindow<T>()!;
        double opening = FrameTime.LongestUntilComplete(host, start).Whole;
        var tabs = BookTab.AllOf(book.Type);
        var sheet = book.ItemContainer.View.Content!.GetOrAddRect();
        List<double> frames = [];
        for (int tab = 0; tab < tabs.Count; tab++)
        {
            book.FreshHandBook(tab);
            // A sheet 600 high takes 21 frames, from 1 down to 0 in steps of 0.05. One of height 0
            // still gets a frame, and Max keeps that from dividing by zero.
            for (float way = 0; way <= sheet.Height; way += UnitsAFrame)
            {
                book.ItemContainer.View.VerticalPart = 1 - (way / float.Max(1, sheet.Height));
                frames.Add(FrameTime.Of(host, FrameTime.Now()).Whole);
            }
        }

        // Sorting puts the median in the middle and the longest frame last, over all tabs
        // together.
        frames.Sort();
        Console.WriteLine($"{book.Type,-14} {tabs.Sum(static tab => tab.Entries.Count),7} {opening,10:0.0} "
            + $"{frames[frames.Count / 2],13:0.0} {frames[^1],15:0.0} {Environment.WorkingSet >> 20,33}");
        book.Close();
        host.Play("wait 0.5");
    }
}
