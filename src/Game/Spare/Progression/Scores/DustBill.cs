/*
 * Prints a run's settlement as a bill. Show writes the bonuses and the sum at once, then starts
 * the Write routine, which adds the lines one by one and scrolls the list as it outgrows its
 * window. The sum therefore stands there before the last line does.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>The bill of a run: its lines are written one after another, above the bonuses and the sum.</summary>
public sealed class DustBill : Component, IInterfaceElement
{
    private const float LineTime = 0.5f;

    /// <summary>One line, with labels "Name" and "Dust".</summary>
    public SceneObject Item { get; set; } = null!;

    public ScrollView List { get; set; } = null!;

    public LocalizedText ChapterAddText { get; set; } = null!;

    public LocalizedText PoisionAddText { get; set; } = null!;

    public Label ChapterAdd { get; set; } = null!;

    public Label PoisionAdd { get; set; } = null!;

    public Label FinalGain { get; set; } = null!;

    public void Show(DustSettlement settlement)
    {
        // Shares become whole percents: 0.2 is passed as 20.
        ChapterAddText.SetTextByKey("UIChapterBonus", MathF.Round(settlement.chapterAddNum * 100));
        PoisionAddText.SetTextByKey("UIPotionBonus", MathF.Round(settlement.poisionAddNum * 100));
        ChapterAdd.Text = settlement.ChapterDust.ToDustStr();
        PoisionAdd.Text = settlement.PotionDust.ToDustStr();
        FinalGain.Text = settlement.FinalGain.ToDustStr();
        // Lines is a lazy query over the score parts; copying it to an array runs it once now, not
        // piece by piece between the waits.
        StartRoutine(Write([.. settlement.Lines.Where(static line => line.Dust != 0)]));
    }

    private IEnumerator<Wait> Write(ScoreLine[] lines)
    {
        foreach (var line in lines)
        {
            var row = UIExtern.AddPrefabChild(List.Content!, Item, needRestScale: true);
            row.Need<Label>("Name").Text = $"{LocalizationManager.Instance.GetString(line.NameKey)}*{line.Dust}";
            row.Need<Label>("Dust").Text = line.Dust.ToDustStr();

            // Once the page is full, it moves up under the pen.
            InterfaceLayout.Current.Settle();
            // Measured after the layout has taken in the new row. Content 500 high in a window of
            // 400 hides 100.
            float hidden = List.Content!.GetOrAddRect().Height - List.Object.GetOrAddRect().Height;
            if (hidden > 0)
            {
                // Only what is not yet scrolled: with 100 hidden and the content already at 60, it
                // moves 40 more.
                float hiddenBy = hidden - List.Content!.GetOrAddRect().AnchoredPosition.Y;
                // Takes half the line time, so the move can end before the next row is added.
                List.Content.LocalMoveTo(List.Content.LocalPosition + new Vector3(0, hiddenBy, 0), LineTime / 2);
            }

            yield return Wait.Seconds(LineTime);
        }
    }
}
