namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero has fallen, or the player thinks of giving up: the ways on from here.</summary>
[TemplatePath("PopWindow/UIFail")]
public sealed class UIFail : PromptWindow<DefeatPrompt>
{
    public LocalizedText TitleText { get; set; } = null!;

    public LocalizedText TextStory { get; set; } = null!;

    public Button BtnResurgence { get; set; } = null!;

    public Button BtnBackBeforeBattle { get; set; } = null!;

    public Button AbandonBtn { get; set; } = null!;

    public Button BtnCancel { get; set; } = null!;

    /// <summary>How often the hero can still rise.</summary>
    public LocalizedText TextResurgence { get; set; } = null!;

    /// <summary>With how much life he would.</summary>
    public LocalizedText ResurgenceLife { get; set; } = null!;

    /// <summary>How often he can still go back.</summary>
    public LocalizedText BeforeBattleBtnText { get; set; } = null!;

    /// <summary>The life that he had there.</summary>
    public LocalizedText BeforeBattleLife { get; set; } = null!;

    /// <summary>What ending the run brings home.</summary>
    public LocalizedText AbandonBtnText { get; set; } = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        var sound = AudioManager.Instance;
        sound.BgmPause = true;

        // The score of a lost tale may already stand in its place, and keeps the silence.
        AtEnd(() => sound.BgmPause = PopupWindowManager.Instance.Find<UIScorePanel>() is not null);
        Lament.PlayIn(this, AudioManager.ShotReturnLength("Lose") / 1000f);
        BtnResurgence.Click.Add(Prompt.WatchAdToResurgence);
        BtnBackBeforeBattle.Click.Add(Prompt.BackBeforeBattle);
        AbandonBtn.Click.Add(Prompt.Abandon);
        BtnCancel.Click.Add(Prompt.Cancel);
    }

    protected override void Show()
    {
        TitleText.SetTextByKey(Prompt.IsGiveUp ? "UIBtnGiveUp" : "UI08LoseText");
        TextStory.SetTextByKey(Prompt.StoryKey);
        Offer(BtnResurgence, !Prompt.IsGiveUp, TextResurgence, Prompt.RevivalsLeft);
        Offer(BtnBackBeforeBattle, Prompt.OffersReturn, BeforeBattleBtnText, Prompt.ReturnsLeft);
        ResurgenceLife.ShowLife(Prompt.RevivalsLeft > 0 ? Prompt.LifeOnRevival : null);
        BeforeBattleLife.ShowLife(Prompt.ReturnsLeft > 0 ? RunRoads.LifeBefore(isFight: true) : null);
        BtnCancel.Object.SetActive(Prompt.IsGiveUp);
        if (Prompt.Meteors is > 0 and var banked)
        {
            AbandonBtnText.SetTextByKey("UIFailBanked", banked.ToJobMeteorStr(PlayerData.Instance.Job));
        }
    }

    protected override void OnBack() => Prompt.Cancel();

    // A way that is used up turns grey but still takes the click, so that the prompt can say why not.
    private static void Offer(Button way, bool isOffered, LocalizedText count, int left)
    {
        way.Object.SetActive(isOffered);
        way.Get<Image>()!.Material = left > 0 ? null : MatExtern.GetLockMat();
        count.SetTextByKey(left > 0 ? "UITimesLeft" : "UITimesUsedUp", left);
    }
}
