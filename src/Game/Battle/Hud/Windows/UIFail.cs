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

    protected override void OnStarted()
    {
        base.OnStarted();
        var sound = AudioManager.Instance;
        sound.BgmPause = true;
        AtEnd(() => sound.BgmPause = false);
        AudioManager.Shot("Lose");
        BtnResurgence.Click.Add(Prompt.Revive);
        BtnBackBeforeBattle.Click.Add(Prompt.BackToBeforeBattle);
        AbandonBtn.Click.Add(Prompt.GiveUp);
        BtnCancel.Click.Add(Prompt.Cancel);
    }

    protected override void Show()
    {
        var texts = LocalizationManager.Instance;
        string meteors = Prompt.Meteors is { } banked ? " +" + banked.ToJobMeteorStr(PlayerData.Instance.Job) : "";
        TitleText.SetTextByKey(Prompt.IsGiveUp ? "UIBtnGiveUp" : "UI08LoseText");
        TextStory.SetTextByKey(Prompt.IsGiveUp ? "UIGiveUpStory" : "UILoseStory");
        Offer(BtnResurgence, !Prompt.IsGiveUp, TextForm.Fill(texts.GetString("UIBtnWatchAdResurgence"), Prompt.RevivalsLeft), Prompt.RevivalsLeft > 0);
        Offer(BtnBackBeforeBattle, Prompt.OffersReturn, $"{texts.GetString("UIBackToBeforeBattle")}({Prompt.ReturnsLeft})", Prompt.ReturnsLeft > 0);
        Offer(AbandonBtn, isOffered: true, texts.GetString("quitThisRound") + meteors, isLeft: true);
        Offer(BtnCancel, Prompt.IsGiveUp, texts.GetString("UINo"), isLeft: true);
    }

    protected override void OnBack() => Prompt.Cancel();

    // A way that is used up turns grey but still takes the click, so that the prompt can say why not.
    private static void Offer(Button way, bool isOffered, string text, bool isLeft)
    {
        way.Object.SetActive(isOffered);
        way.Object.Need<Label>("Text").Text = text;
        way.Get<Image>()!.Material = isLeft ? null : MatExtern.GetLockMat();
    }
}
