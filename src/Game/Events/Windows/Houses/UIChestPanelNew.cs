/*
 * Shows what a chest holds and lets the hero take it piece by piece. OnStarted lays a row for each
 * content it can find in the tables; Show afterwards marks a row as taken when its content has
 * left the prompt's list. Leave puts a question first if the chest does not stay behind and rows
 * were laid. A subclass can limit the rows through Places.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>An open chest, with what it holds rising out of it.</summary>
[TemplatePath("PopWindow/ChestPanel")]
public class UIChestPanelNew : HouseWindow<ChestPrompt>
{
    /// <summary>
    /// Filled in OnStarted only. A taken content keeps its row, so the count tells how many were
    /// laid, not how many are left.
    /// </summary>
    private readonly Dictionary<GridData.ChestContent, OfferRow> rows = [];

    public ChoseCardItem ItemCard { get; set; } = null!;

    public ChosePropItem ItemProp { get; set; } = null!;

    public SceneObject EmptyTip { get; set; } = null!;

    /// <summary>
    /// Upper limit for the contents looked at; the largest int leaves them uncut.
    /// </summary>
    protected virtual int Places => int.MaxValue;

    public override void Leave()
    {
        if (Prompt.StaysBehind || rows.Count == 0)
        {
            Prompt.Leave();
        }
        else
        {
            // Prompt.Leave goes along as the action for a yes, so the visit does not end before
            // the answer.
            GiftQuestion.Ask(Prompt.Leave);
        }
    }

    protected override void OnStarted()
    {
        // On the map it was heard when the hero came up to it.
        if (!Prompt.StaysBehind)
        {
            AudioManager.Shot("baoxiang");
        }

        // Take counts contents, not rows: one that Lay can't show still uses up a place.
        foreach (var content in Prompt.Contents.Take(Places))
        {
            if (Lay(content) is { } row)
            {
                rows[content] = row;
            }
        }

        EmptyTip.SetActive(rows.Count == 0);
        base.OnStarted();
        // The guide event needs a button to point at, so a chest without rows raises none.
        if (rows.Values.FirstOrDefault() is { } first)
        {
            EventCenter.instance.Raise(new Guide.GuideEventShowChestPanel(first.BuyBtn.Object));
        }
    }

    protected override void Show()
    {
        foreach (var (content, row) in rows)
        {
            if (Prompt.Contents.Contains(content))
            {
                row.BuyBtn.Show(Text("house_take"), ChestPrompt.Refusal(content) is null);
            }
            else
            {
                row.ShowTaken();
            }
        }
    }

    private OfferRow? Lay(GridData.ChestContent content)
    {
        var tables = ConfigureManager.Instance;
        string name = "Offer" + rows.Count;
        // The tables are asked before a row is laid, so an id they don't have, or a type not
        // listed here, gives null and leaves no blank row.
        return (ChestContentType)content.type switch
        {
            ChestContentType.Card when tables.GetNewCard(content.id) is not null => OfferRow.Lay(ItemCard, name, Take).InitCard(content.id),
            ChestContentType.DropStaff when tables.GetDropStaffConfig(content.id) is { } award =>
                OfferRow.Lay(ItemProp, name, Take).ShowDropstuff(award),
            ChestContentType.Rune when tables.GetRune(content.id) is { } rune => OfferRow.Lay(ItemProp, name, Take).ShowRun(rune),
            _ => null,
        };

        // The index is looked up at the press, because positions shift as things are taken: once
        // the first of two is gone, the second is at 0 and no longer at 1.
        void Take() => Prompt.Take(Prompt.Contents.ToList().IndexOf(content));
    }
}
