namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>
/// A rune as a book shows it unlocked and locked; a third glitters and explains itself while pressed, above a text that creeps.
/// </summary>
internal sealed class RunePiecesSample : PieceSample
{
    protected override void Fill(SceneObject piece)
    {
        var runes = ConfigureManager.Instance.runeConfig.Values.Where(static rune => rune.shopCost > 0).Take(3).ToList();
        piece.Need<ChosePropItem>("Unlocked").ShowRuneBookItem(runes[0].ID, isUnlock: true);
        piece.Need<ChosePropItem>("Locked").ShowRuneBookItem(runes[1].ID, isUnlock: false);
        var tile = piece.Need<Image>("Mount/Tile");
        (tile.Sprite, tile.Object.Name) = (runes[2].GetSprite(), $"{runes[2].ID}");
        RuneViewAssist.AddEffect(tile.Object, runes[2].ID);
    }
}
