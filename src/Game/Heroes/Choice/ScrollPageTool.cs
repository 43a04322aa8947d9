/*
 * Fills a paged popup about one hero and turns its pages. OnStarted derives pictures and text keys
 * from Job, copies one card place for each different card of the first deck, and opens page 0.
 * Both page buttons go through Turn, which alone sets CurrentPageIndex and keeps pages and buttons
 * in step with it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A small book about one hero: how he fights, the cards that he sets out with, and what may become of them.</summary>
[TemplatePath("PlayerInfoPage/PlayerInfoPage")]
public sealed class ScrollPageTool : PopupWindow
{
    public ScrollPageTool() => isOpaque = false;

    /// <summary>Set by the opener.</summary>
    public Job_Type Job { get; set; } = Job_Type.Warrior;

    public List<SceneObject> Pages { get; set; } = [];

    public Button ForwardPageBtn { get; set; } = null!;

    public Button NextPageBtn { get; set; } = null!;

    public Image Hero { get; set; } = null!;

    public Image Emblem { get; set; } = null!;

    public LocalizedText HeroName { get; set; } = null!;

    public LocalizedText Story { get; set; } = null!;

    public LocalizedText Way { get; set; } = null!;

    public LocalizedText Plans { get; set; } = null!;

    /// <summary>Copied for each different card of the first deck.</summary>
    public SceneObject CardTemplate { get; set; } = null!;

    public int CurrentPageIndex { get; private set; }

    public void ForwardPage() => Turn(CurrentPageIndex - 1);

    public void NextPage() => Turn(CurrentPageIndex + 1);

    /// <summary>
    /// Job is read here once, so the opener has to set it before this runs; a later change does not
    /// refill the book.
    /// </summary>
    protected override void OnStarted()
    {
        Hero.Sprite = RunIcons.Find("Hero", Job.ToString());
        Emblem.Sprite = RunIcons.Find("UIDynamic", "TalentSpecialBg" + Job);
        HeroName.SetTextByKey(ConfigureManager.Instance.GetJob(Job)?.name);
        Story.SetTextByKey($"UI{Job}Story");
        Way.SetTextByKey($"UI{Job}Way");
        Plans.SetTextByKey($"UI{Job}Plans");
        // Equal ids are gathered with their number: "7|7|9" gives 7 twice and 9 once, so two
        // places are made.
        var deck = (ConfigureManager.Instance.GetPlayerConfig((int)Job)?.cardSlot).ToIntList('|').CountBy(static id => id).ToList();
        // Half the different cards, rounded up, but at least two columns: five cards give three
        // columns and so two rows, three cards give two.
        CardTemplate.Parent!.Get<GridLayout>()!.Columns = int.Max(2, (deck.Count + 1) / 2);
        foreach (var (id, count) in deck)
        {
            var place = CardTemplate.Copy(CardTemplate.Parent);
            place.SetActive(true);
            place.Need<CardItem>("Small/Card").ShowCard(id);
            place.Need<Label>("Seal/Count").Text = $"×{count}";
        }

        Turn(0);
    }

    private void Turn(int page)
    {
        // Stepping past either end stays on that end. Pages needs at least one entry, because
        // int.Clamp throws when the maximum is below the minimum.
        CurrentPageIndex = int.Clamp(page, 0, Pages.Count - 1);
        for (int i = 0; i < Pages.Count; i++)
        {
            Pages[i].SetActive(i == CurrentPageIndex);
        }

        ForwardPageBtn.Object.SetActive(CurrentPageIndex > 0);
        NextPageBtn.Object.SetActive(CurrentPageIndex < Pages.Count - 1);
    }
}
