namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// The last boss has a word to say, a mere shadow until the hero has met him, and the run's score is written down line by line.
/// </summary>
[TemplatePath("PopWindow/UIScorePanel")]
public sealed class UIScorePanel : PromptWindow<ScoreNotice>
{
    private const float DelayAddItem = 1;
    private const float AniInterval = 0.5f;

    private readonly Queue<string> talkList = new();

    public Image Boss { get; set; } = null!;

    /// <summary>The speech bubble, with an animation "Appear".</summary>
    public SceneObject TweenTalk { get; set; } = null!;

    public LocalizedText TextTalk { get; set; } = null!;

    public Button BtnNextTalk { get; set; } = null!;

    /// <summary>A <see cref="ShowScoreItem"/>, copied for each line.</summary>
    public SceneObject Item { get; set; } = null!;

    public SceneObject Container { get; set; } = null!;

    /// <summary>The total and the rank, hidden until all lines are written.</summary>
    public SceneObject TotalScoreItem { get; set; } = null!;

    public Label TextTotalScore { get; set; } = null!;

    public Label TextLevel { get; set; } = null!;

    /// <summary>Go off over a tale that ended well, when its rank is stamped.</summary>
    public SceneObject Fireworks { get; set; } = null!;

    public void ShowTalk()
    {
        if (talkList.TryDequeue(out string? line))
        {
            TweenTalk.SetActive(true);
            TweenTalk.RestartAnimations("Appear");
            TextTalk.SetTextByKey(line);
        }

        BtnNextTalk.Object.SetActive(talkList.Count > 0);
    }

    public void Confirm() => Prompt.Confirm();

    protected override void Show()
    {
        var scores = NewScoreManager.Instance;
        AudioManager.Instance.BgmPause = !Prompt.IsWin;
        if (ConfigureManager.Instance.GetMonster(Prompt.BossId) is { } boss)
        {
            var lines = MonsterConfigExtern.GetScorePanelTalkKey(boss, Prompt.IsFirstPass, PlayerData.Instance.Floor.level);
            (Prompt.IsFirstPass || lines.Count == 0 ? lines : [ShowRandom.Current.Pick(lines)]).ForEach(talkList.Enqueue);
            Boss.ShowInBook(boss.GetSprite(), Prompt.IsBossMet);
            AudioManager.Shot(boss.monstervoice ?? "");
        }

        Boss.Object.SetActive(Boss.Sprite is not null);
        TextLevel.Text = scores.GetLvType().ToString().ToColorByStr(scores.GetLvTypeColor());
        TextTotalScore.Text = $"{scores.GetTotalScore()}";
        Fireworks.SetActive(Prompt.IsWin);
        ShowTalk();
        StartRoutine(WriteLines());
    }

    // After a defeat the window stays until the clouds have covered it.
    protected override void OnPromptClosed()
    {
        if (Prompt.IsWin)
        {
            Close();
        }
    }

    private IEnumerator<Wait> WriteLines()
    {
        yield return Wait.Seconds(DelayAddItem);
        foreach (var part in Enum.GetValues<NewScoreType>())
        {
            AudioManager.Shot("ScorePanel01");
            if (NewScoreManager.Instance.GetScoreByType(part) != 0)
            {
                UIExtern.AddPrefabChild(Container, Item, needRestScale: true).Get<ShowScoreItem>()!.Show(part);
                yield return Wait.Seconds(AniInterval);
            }
        }

        AudioManager.Shot("ScorePanel02");
        TotalScoreItem.SetActive(true);
        if (!Prompt.IsWin)
        {
            Lament.PlayIn(this, AniInterval);
        }
    }
}
