namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A hero's box rattles, throws its lid off and shows what it has given.</summary>
[TemplatePath("StarShop/BuyStarBoxPanle")]
public sealed class UIStarBox : PopupWindow
{
    private const float RattleTime = 0.9f;

    public UIStarBox() => isOpaque = false;

    public LocalizedText Title { get; set; } = null!;

    public Image Box { get; set; } = null!;

    public Image Lid { get; set; } = null!;

    /// <summary>Hidden while the box is shut.</summary>
    public BoxItemPrefab Revealed { get; set; } = null!;

    /// <summary>Where the item is met from now on.</summary>
    public LocalizedText Hint { get; set; } = null!;

    public void Init(int m_BoxType, ProtoConfig.Item item)
    {
        var job = (Job_Type)m_BoxType;
        string? hero = ConfigureManager.Instance.GetJob(job)?.name;
        Title.SetTextByKey(hero + "Box");
        Box.Sprite = RunIcons.Find("CampBoxes", job.ToString());
        Lid.Sprite = RunIcons.Find("CampBoxes", job + "Lid");

        Revealed.Show(item);
        Hint.SetTextByKey(
            item.isStarBoxItem != 1 ? "UIBoxWasEmpty" : item.function.IsHasContent() ? "UIBoxJoinsTales" : "UIBoxInWardrobe",
            LocalizationManager.Instance.GetString(hero));
    }

    /// <summary>Throws the lid off; a click does that ahead of time.</summary>
    public void Doplay()
    {
        if (!Revealed.Object.ActiveSelf)
        {
            AudioManager.Shot("kabao");
            Revealed.Object.SetActive(true);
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
