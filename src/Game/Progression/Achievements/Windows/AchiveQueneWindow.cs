namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Tells of one completed achievement, wherever the player is; it takes no clicks from him.</summary>
[TemplatePath("PopWindow/AchievmentInform")]
public sealed class AchiveQueneWindow : QueneTipWindow
{
    public LocalizedText title { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    protected override void OnStarted()
    {
        var entry = (AchiveData?)data?.para[0];
        title.SetTextByKey("AchiveCompleteTip", AchiveExtern.GetName(entry));
        Icon.Sprite = RunIcons.Find("CardPicture", AchiveExtern.GetAchieveIconName(entry));
        AudioManager.Shot("Notice");
    }
}
