namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>An open chest, emptied one thing at a time.</summary>
/// <param name="grid">Holds the chest.</param>
/// <param name="isTrueGrid">The chest stands on the map, and keeps what is not taken.</param>
public class ChestPrompt(GridData grid, bool isTrueGrid) : HousePrompt(grid)
{
    public IReadOnlyList<GridData.ChestContent> Contents => Cell.chest?.contents ?? [];

    /// <summary>False for a reward after a fight: what is left in it is gone.</summary>
    public bool StaysBehind => isTrueGrid;

    protected override IEnumerable<Answer> Deals =>
        from i in Enumerable.Range(0, Contents.Count)
        where Refusal(Contents[i]) is null
        select new Answer(nameof(Take), i, () => Take(i));

    protected virtual bool IsLastTake => Contents.Count == 1;

    /// <summary>
    /// The key of the reason why it would do nothing for the hero, by default as he is now; none when it does something.
    /// </summary>
    public static string? Refusal(GridData.ChestContent content, HeroData? hero = null) =>
        content.type == (int)ChestContentType.DropStaff ? ConfigureManager.Instance.GetDropStaffConfig(content.id)?.WhyUseless(hero) : null;

    public void Take(int index)
    {
        if (Contents.ElementAtOrDefault(index) is not { } content || !Accepts(Refusal(content)))
        {
            return;
        }

        if (content.type == (int)ChestContentType.DropStaff
            && ConfigureManager.Instance.GetDropStaffConfig(content.id) is { type: (int)StaffType.Medicine } potion
            && HeroExtern.IsOnceSkillCountToLimit(Hero))
        {
            OfferSwap(potion.num, () =>
            {
                Cell.chest!.contents.Remove(content);
                if (isTrueGrid && Contents.Count == 0)
                {
                    MapDataExtern.SetEmpty(Cell);
                }
            });
        }
        else
        {
            Deal(IsLastTake, done => MapDataExtern.TakeChestGift(Cell, index, isTrueGrid, done));
        }
    }
}
