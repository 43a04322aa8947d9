/*
 * Fills the summary of a won run from the hero's data, then decides what comes before it. If the
 * prompt has a film and isJustShare is off, the mask darkens the screen, the film plays, and its
 * stop callback has the prompt show the score; the mask is lifted when the score is done. The
 * summary is filled first, so it is ready under the mask. Without a film it is seen at once.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The last spread of a won run: the hero takes his bow, and what he carried is listed. A tale has its film and score first.
/// </summary>
[TemplatePath("PopWindow/UINEWShare")]
public sealed partial class UIPassShare : PromptWindow<ChapterClearPrompt>
{
    private const float FadeTime = 2;
    private const float DarkTime = 0.5f;

    public Image GamelLogo { get; set; } = null!;

    public Image JobImage { get; set; } = null!;

    public Image IconBoss { get; set; } = null!;

    public SceneObject ResurgenceIcon { get; set; } = null!;

    public Label PassDescText { get; set; } = null!;

    public Label MeteorNumText { get; set; } = null!;

    /// <summary>Each item is a picture with labels "NameText" and "NumText".</summary>
    public UIContainer CardContainer { get; set; } = null!;

    /// <summary>Each item is a picture.</summary>
    public UIContainer RuneContainer { get; set; } = null!;

    /// <summary>Skills and the skill tree's runes; each item has a picture "icon" and a label "nameText".</summary>
    public UIContainer SkillContainer { get; set; } = null!;

    /// <summary>Darkens the screen before the film, and keeps the pointer from it.</summary>
    public Image Mask { get; set; } = null!;

    /// <summary>Only the summary is shown: no film, no score.</summary>
    [NotAuthored]
    public bool isJustShare { get; set; }

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static HeroData Hero => PlayerData.Instance.Hero;

    public void MainMenu() => Prompt.Confirm();

    protected override void Show()
    {
        AudioManager.StopBgm();
        SetLogo();
        ShowPassDesc();
        SetBossIcon();
        ShowCard();
        RuneContainer.Fresh(HeroExtern.GetRuneWithoutEquip(Hero), static (item, rune, _) =>
            item.Get<Image>()!.Sprite = Tables.GetRune(rune).GetSprite());
        ShowSkill();
        // With isJustShare set neither branch runs, so the victory sound is left out too.
        if (Prompt.Film is { } film && !isJustShare)
        {
            PlayFilm(film);
        }
        else if (!isJustShare)
        {
            TimerManager.Instance.addDelayTimerf(1, static _ => AudioManager.Shot("Victory"), this);
        }
    }

    /// <summary>
    /// Traditional Chinese has its own logo; the other languages share one.
    /// </summary>
    private void SetLogo() =>
        GamelLogo.Sprite = RunIcons.Find(
            "Logo",
            LocalizationManager.Instance.userLanguage == SystemLanguage.ChineseTraditional ? "fan shengli" : "shengli");

    private void ShowPassDesc()
    {
        var job = PlayerData.Instance.Job;
        // The two special modes have titles of their own; any other mode is named by the hero's
        // difficulty.
        string tale = DataCenter.Instance.NowGameMode switch
        {
            GameMode.ChallengeMode => "UIChallengeModeTitle",
            GameMode.FlipMode => "UIHeadoverturn",
            _ => DifficultyItem.NameKey(Hero.difficulty),
        };
        JobImage.Sprite = job.GetHeroPicture();
        PassDescText.Text = $"{JobDataRes.GetName(job)} {RunAsking.Text(tale)}{RunAsking.Text("UIChallengeSuccess")}";
        MeteorNumText.Text = "+" + Hero.MeteorNum.ToJobMeteorStr(job);
        // The label hangs on the prompt having a film, not on the film being played, so
        // isJustShare does not hide it.
        MeteorNumText.Object.SetActive(Prompt.Film is not null);
        ResurgenceIcon.SetActive(Hero.resurgenceNum > 0);
    }

    private void SetBossIcon()
    {
        var floor = PlayerData.Instance.Floor;
        // A boss2 other than 0 goes before boss. Before the last page, or when no monster is
        // found, the sprite is null and the picture is hidden.
        IconBoss.Sprite = Prompt.IsLastPage ? Tables.GetMonster(floor.boss2 != 0 ? floor.boss2 : floor.boss)?.GetSprite() : null;
        IconBoss.Object.SetActive(IconBoss.Sprite is not null);
    }

    /// <summary>
    /// Copies are folded into one item, ids without a table entry are dropped, and the rest is
    /// sorted by card type. A deck of ids 7, 7 and 9 gives two items, marked ×2 and ×1.
    /// </summary>
    private void ShowCard() => CardContainer.Fresh(
        [.. Hero.cards.Distinct().Select(Tables.GetNewCard).OfType<NewCard>().OrderBy(static card => card.cardType)],
        static (item, card, _) =>
        {
            item.Get<Image>()!.Sprite = RunIcons.Find("PassShare", ((CardColorType)card.cardType).ToString());
            item.Need<Label>("NameText").Text = card.NameCH();
            item.Need<Label>("NumText").Text = $"×{Hero.cards.Count(id => id == card.id)}";
        });

    private void ShowSkill()
    {
        // Skills and runes are brought to the same pair of icon and name, so that one container
        // can list both, skills first.
        var skills = HeroExtern.GetPermanentSkills(Hero)
            .Select(Tables.GetSkill)
            .Select(static skill => (Icon: skill.GetIcon(), Name: skill.GetName()));
        var learnt = HeroExtern.GetAllEquip(Hero)
            .Select(Tables.GetRune)
            .Select(static rune => (Icon: rune.GetSprite(), Name: rune.GetName()));
        SkillContainer.Fresh([.. skills, .. learnt], static (item, ability, _) =>
        {
            item.Need<Image>("icon").Sprite = ability.Icon;
            item.Need<Label>("nameText").Text = ability.Name;
        });
    }

    private void PlayFilm(FilmType film)
    {
        Mask.Object.SetActive(true);
        Mask.FadeTo(1, FadeTime);
        // The film starts 2.5 seconds after the fade begins: 2 for the fade and 0.5 in full
        // darkness.
        TimerManager.Instance.addDelayTimerf(FadeTime + DarkTime, _ =>
        {
            // Set before the film starts, so that its end cannot be missed. It is assigned, not
            // added, and so replaces an earlier handler.
            MovieManager.Instance.onMovieStop = OnFilmStopped;
            MovieManager.Instance.PlayEnd(film, isShowJump: Prompt.WatchFilm());
        }, this);
    }

    private void OnFilmStopped()
    {
        // The film's window may be gone already; then there is nothing to close and the score
        // follows all the same.
        if (PopupWindowManager.Instance.Find<UIStartGameMovie>() is { } film)
        {
            PopupWindowManager.Instance.Close(film);
        }

        // The mask stays up until the score reports its end, so the summary does not show through
        // between film and score.
        Prompt.ShowScore(() =>
        {
            Mask.Object.SetActive(false);
            AudioManager.Shot("Victory");
        });
    }
}
