namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>A page of a story as an open book: picture and text on the left, the choices on the right.</summary>
[TemplatePath("PopWindow/EventPanelNew")]
public sealed class StoryBoardUIController : PromptWindow<RandomEventBaseUIManager>
{
    public Label titleTxt { get; set; } = null!;

    public Label storyTxt { get; set; } = null!;

    public Image img { get; set; } = null!;

    /// <summary>The hidden pattern of the choices.</summary>
    public StoryChoice choice { get; set; } = null!;

    public AlphaGroup canvasGroup { get; set; } = null!;

    public float fadeInTime { get; set; }

    public float fadeOutTime { get; set; }

    /// <summary>A text that is missing shows as none, not as its key.</summary>
    internal static string TextOrNone(string key) =>
        key.Length > 0 && LocalizationManager.Instance.GetString(key) is var text && text != key ? text : "";

    protected override void Show()
    {
        titleTxt.Text = TextOrNone(Prompt.TitleKey);
        SetStory(Prompt.StoryKey, (Prompt as InvisibleMonsterPrompt)?.Monster.name);
        img.Sprite = SpriteSets.Current.Get("RandomEvent", Prompt.Picture);
        SetOption(Prompt.Options);
        AudioManager.Shot("PageTurn");
        canvasGroup.Alpha = 0;
        canvasGroup.FadeTo(1, fadeInTime);
    }

    private void SetStory(string storyStringKey, string? monsterName)
    {
        string story = TextOrNone(storyStringKey);
        storyTxt.Text = monsterName is null ? story : TextForm.Fill(story, TextOrNone(monsterName));
    }

    private void SetOption(IReadOnlyList<StoryBoardUIOption> options)
    {
        foreach (var (index, option) in options.Index())
        {
            var made = UIExtern.AddPrefabChild(choice.Object.Parent!, choice.Object);
            made.Name = "Choice" + index;
            made.Get<StoryChoice>()!.Show(option, () => Press(index));
        }
    }

    private void Press(int index)
    {
        if (Prompt is not RandomEventWorshipCardUIManager { WantsCard: true } worship)
        {
            FadeOut(() => Prompt.Choose(index));
        }
        else if (PopupWindowManager.Instance.showPopupWindow<UICardView>() is { } deck)
        {
            deck.process = CardProcess.SELECTCARD;
            deck.selectWndTitle = LocalizationManager.Instance.GetString("selectCardWorship");
            deck.onSelectCard = card => FadeOut(() => worship.Offer(card));
        }
    }

    /// <summary>The answer is given when the book has gone, so that what follows from it has the screen to itself.</summary>
    private void FadeOut(Action answer)
    {
        if (canvasGroup.IsUsable)
        {
            canvasGroup.IsUsable = false;
            canvasGroup.FadeTo(0, fadeOutTime).OnComplete(answer);
        }
    }
}
