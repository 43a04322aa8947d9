namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Events;

public sealed partial class BoxItemPrefab
{
    private const int LowestLevelToShare = 3;

    /// <summary>Its own animation holds it back until the tile has landed.</summary>
    public SceneObject ShareButton { get; set; } = null!;

    /// <summary>Offers to pass a rare find on. No box does so by itself.</summary>
    public void ExcuteButton() => ShareButton.SetActive(m_ItemData.itemLevel >= LowestLevelToShare);

    public void Share() => EventCenter.instance.Raise(new EventGetTreasure(new QellData.Item { Id = m_ItemData.id }));
}
