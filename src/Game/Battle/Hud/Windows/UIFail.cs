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
        BtnResurgence.Click.Add(Prompt.WatchAdToResurgence);
        BtnBackBeforeBattle.Click.Add(Prompt.BackBeforeBattle);
        AbandonBtn.Click.Add(Prompt.Abandon);
        BtnCancel.Click.Add(Prompt.Cancel);
    }

    protected override void Show()
    {
        TitleText.SetTextByKey(Prompt.IsGiveUp ? "UIBtnGiveUp" : "UI08LoseText");
        TextStory.SetTextByKey(Prompt.IsGiveUp ? "UIGiveUpStory" : "UILoseStory");
        Offer(BtnResurgence, !Prompt.IsGiveUp, "UIBtnWatchAdResurgence", TimesLeft(Prompt.RevivalsLeft), Prompt.RevivalsLeft > 0);
        Offer(BtnBackBeforeBattle, Prompt.OffersReturn, "UIBackToBeforeBattle", TimesLeft(Prompt.ReturnsLeft), Prompt.ReturnsLeft > 0);
        Offer(AbandonBtn, isOffered: true, "quitThisRound", Prompt.Meteors is { } banked ? Say("UIFailBanked", banked.ToJobMeteorStr(PlayerData.Instance.Job)) : "");
        Offer(BtnCancel, Prompt.IsGiveUp, "UINo", note: "");
    }

    protected override void OnBack() => Prompt.Cancel();

    private static string Say(string textKey, object value) => TextForm.Fill(LocalizationManager.Instance.GetString(textKey), value);

    private static string TimesLeft(int times) => times > 0 ? Say("UIFailTimesLeft", times) : LocalizationManager.Instance.GetString("UIFailUsedUp");

    // A way that is used up turns grey but still takes the click, so that the prompt can say why not.
    private static void Offer(Button way, bool isOffered, string textKey, string note, bool isLeft = true)
    {
        way.Object.SetActive(isOffered);
        way.Object.Need<Label>("Text").Text = LocalizationManager.Instance.GetString(textKey) + (note.Length > 0 ? $"\n<size=17>{note}</size>" : "");
        way.Get<Image>()!.Material = isLeft ? null : MatExtern.GetLockMat();
    }
}
