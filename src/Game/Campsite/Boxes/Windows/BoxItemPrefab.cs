/*
 * Fills the display of one item that was won. Show derives the level once and chooses the tile,
 * frame, light and stars by it, while the corner mark, rarity text, picture, name and description
 * come from the row itself. The images, texts and picture must be assigned before Show is called.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>What has come out of a box: its picture on the tile of its rarity, and a slip that explains it.</summary>
public sealed partial class BoxItemPrefab : Component, IInterfaceElement
{
    public Image m_ItemBack { get; set; } = null!;

    public Image m_Fram { get; set; } = null!;

    public Image m_Light { get; set; } = null!;

    public Image m_CornerMark { get; set; } = null!;

    public Image Stars { get; set; } = null!;

    public LocalizedText m_Level { get; set; } = null!;

    public ItemPicture Picture { get; set; } = null!;

    public Label m_TitleText { get; set; } = null!;

    public Label m_desc { get; set; } = null!;

    /// <summary>
    /// Null until the first Show, despite its type, so read it only afterwards.
    /// </summary>
    public ProtoConfig.Item m_ItemData { get; private set; } = null!;

    public void Show(ProtoConfig.Item item)
    {
        m_ItemData = item;
        int level = StarBox_Util.LevelOf(item);
        StarBox_Util.ChangeCardFace(level, m_ItemBack);
        StarBox_Util.ChangeCardFram(level, m_Fram, m_Light);
        StarBox_Util.ChangeLevel(level, Stars);
        StarBox_Util.ChangeCornerMark(item, m_CornerMark);
        m_Level.SetTextByKey(StarBox_Util.RarityKey(item));
        Picture.Show(item);
        m_TitleText.Text = ItemExtern.NameCH(item);
        m_desc.Text = ItemPicture.Describe(item);
    }
}
