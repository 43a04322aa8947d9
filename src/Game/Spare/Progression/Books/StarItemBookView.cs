namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Item;

/// <summary>An item of a box on the tile of its rarity. A locked one gives away its outline, but neither name nor rarity.</summary>
public sealed class StarItemBookView : Component, IInterfaceElement
{
    public Image ImgItemBack { get; set; } = null!;

    public Image Frame { get; set; } = null!;

    public ItemPicture Picture { get; set; } = null!;

    public Label TextTitle { get; set; } = null!;

    public Image ImgCornerMark { get; set; } = null!;

    public Image JiaoBiao { get; set; } = null!;

    public LocalizedText Rarity { get; set; } = null!;

    public void ShowStarItem(ProtoConfig.Item itemConfig, bool isUnlock)
    {
        int level = isUnlock ? StarBox_Util.LevelOf(itemConfig) : 0;
        StarBox_Util.ChangeCardFace(level, ImgItemBack);
        StarBox_Util.ChangeCardFram(level, Frame);
        StarBox_Util.ChangeLevel(level, JiaoBiao);
        StarBox_Util.ChangeCornerMark(itemConfig, ImgCornerMark);
        ImgCornerMark.Enabled &= isUnlock;
        TextTitle.Text = isUnlock ? ItemExtern.NameCH(itemConfig) : "";
        Rarity.SetTextByKey(StarBox_Util.RarityKey(itemConfig));

        Picture.Show(itemConfig);
        Picture.MiddleIcon.ShowInBook(Picture.MiddleIcon.Sprite, isUnlock);
        if (!isUnlock && Picture.Card.Object.ActiveSelf)
        {
            Picture.Card.ShowLock(Picture.Card._thiscardID, needLockDes: true, HideDes: false);
        }
    }
}
