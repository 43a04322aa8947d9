namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Item;
using Dusmere.ProtoConfig;

/// <summary>A hero's box rattles, throws its lid off and shows what it has given.</summary>
[TemplatePath("StarShop/BuyStarBoxPanle")]
public sealed class UIStarBox : PopupWindow
{
    private const float RattleTime = 0.9f;

    private static readonly string[] RarityKeys = ["Rare", "Rare", "Epic", "Legendary"];

    public UIStarBox() => isOpaque = false;

    public LocalizedText Title { get; set; } = null!;

    public Image Box { get; set; } = null!;

    public Image Lid { get; set; } = null!;

    /// <summary>All that is hidden while the box is shut.</summary>
    public SceneObject Revealed { get; set; } = null!;

    public Image m_ItemBack { get; set; } = null!;

    public Image m_CornerMark { get; set; } = null!;

    public LocalizedText m_Level { get; set; } = null!;

    public ItemPicture Picture { get; set; } = null!;

    public Label m_TitleText { get; set; } = null!;

    public Label m_desc { get; set; } = null!;

    /// <summary>Where the item is met from now on.</summary>
    public LocalizedText Hint { get; set; } = null!;

    public void Init(int m_BoxType, ProtoConfig.Item item)
    {
        var job = (Job_Type)m_BoxType;
        string? hero = ConfigureManager.Instance.GetJob(job)?.name;
        Title.SetTextByKey(hero + "Box");
        Box.Sprite = RunIcons.Find("CampBoxes", job.ToString());
        Lid.Sprite = RunIcons.Find("CampBoxes", job + "Lid");

        int level = Math.Clamp(item.itemLevel, 1, RarityKeys.Length);
        m_ItemBack.Sprite = RunIcons.Find("ShopItemImages", "LV" + level);
        m_Level.SetTextByKey(level > 1 ? RarityKeys[level - 1] : "");
        m_CornerMark.Sprite = ItemExtern.GetCornerSprite(item);
        m_CornerMark.Enabled = m_CornerMark.Sprite is not null;
        Picture.Show(item);
        m_TitleText.Text = ItemExtern.NameCH(item);
        m_desc.Text = ItemPicture.Describe(item);
        Hint.SetTextByKey(
            item.isStarBoxItem != 1 ? "UIBoxWasEmpty" : item.function.IsHasContent() ? "UIBoxJoinsTales" : "UIBoxInWardrobe",
            LocalizationManager.Instance.GetString(hero));
    }

    /// <summary>Throws the lid off; a click does that ahead of time.</summary>
    public void Doplay()
    {
        if (!Revealed.ActiveSelf)
        {
            AudioManager.Shot("kabao");
            Revealed.SetActive(true);
            Lid.Object.PlayAnimations("Open");
        }
    }

    public override void OnClosed() => EventCenter.instance.Raise(new CampEventCloseStarBox());

    protected override void OnStarted()
    {
        EventCenter.instance.Raise(new CampEventOpenStarBox());
        TimerManager.Instance.addDelayTimerf(RattleTime, _ => Doplay(), this);
    }
}
