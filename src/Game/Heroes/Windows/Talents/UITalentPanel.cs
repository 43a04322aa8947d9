/*
 * Builds the talent tree of curJob, which must be set before OnStarted runs. OnStarted makes one
 * node per talent through RefreshPath and then draws them with RefreshUi. A click on a node leads
 * to Choose, which stores the choice, redraws and may open the card preview. Both the panel's
 * price button and the preview's end in UnlockItem, which works on the stored choice. Changes in
 * meteors redraw the tree through the same RefreshUi.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// A hero's talents as a tree: path 0 hangs on its trunk, the other three along its branches. Learning is in UITalentPanel.Learn.cs.
/// </summary>
[TemplatePath("PopWindow/UITalent")]
public sealed partial class UITalentPanel : PopupWindow
{
    private readonly List<NewTalentItem> nodes = [];
    /// <summary>
    /// Null until the first click on a node; it decides between hint and description, and
    /// UnlockItem does nothing to the tree without it.
    /// </summary>
    private NewTalentItem? _curChoseItem;

    public UITalentPanel() => isOpaque = false;

    /// <summary>Set by the opener.</summary>
    [NotAuthored]
    public JobData curJob { get; set; } = null!;

    /// <summary>Where the talents of each path are spread out: along the longer side.</summary>
    public List<SceneObject> Paths { get; set; } = [];

    /// <summary>
    /// Copied for each talent; the copies are switched on one by one in RefreshPath.
    /// </summary>
    public NewTalentItem NodeTemplate { get; set; } = null!;

    public LocalizedText TitleText { get; set; } = null!;

    public Image Hero { get; set; } = null!;

    public ShowCurrencyNum JobMeteors { get; set; } = null!;

    /// <summary>Lies where the description does, until a talent is chosen.</summary>
    public SceneObject Hint { get; set; } = null!;

    public SceneObject DescPart { get; set; } = null!;

    public Image DescIconImg { get; set; } = null!;

    public Label DescNameText { get; set; } = null!;

    public Label DescDescText { get; set; } = null!;

    public TalentPrice Price { get; set; } = null!;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    /// <summary>
    /// Redraws from the job's present state and makes no nodes, so it can be called after any
    /// change.
    /// </summary>
    public void RefreshUi()
    {
        nodes.ForEach(node => node.Show(curJob, isChosen: node == _curChoseItem));
        Hint.SetActive(_curChoseItem is null);
        DescPart.SetActive(_curChoseItem is not null);
        if (_curChoseItem?.config is { } talent)
        {
            // The description shows the unlocked face even while the node on the tree still shows
            // a lock.
            DescIconImg.Sprite = NewTalentItem.GetIcon(talent, isUnlock: true);
            DescNameText.Text = TalentExtern.GetName(talent);
            DescDescText.Text = TalentExtern.GetDesc(talent);
            Price.Show(curJob, talent);
        }
    }

    protected override void OnStarted()
    {
        TitleText.SetTextByKey("UITitleJobTalent", JobDataRes.GetName(curJob));
        Hero.Sprite = curJob.GetHeroPicture();
        JobMeteors.showType = CurrencyTypeExtern.GetCurrencyTypeByJobType(JobDataExtern.JobType(curJob));
        JobMeteors.Object.SetActive(true);
        var talents = TalentManager.Instance.AllTalentInfo(curJob);
        // The place in Paths is the path's number; a talent whose path has no entry there gets no
        // node.
        for (int path = 0; path < Paths.Count; path++)
        {
            RefreshPath(Paths[path], [.. talents.Where(talent => talent.Path == path).OrderBy(static talent => talent.SortIndex)]);
        }

        Price.Button.Click.Add(() => UnlockItem(afterLearnt: null));
        this.Listen(DataChangeType.OnMeteorNumChange, RefreshUi);
        RefreshUi();
        // Comes after the first drawing, so the question about spare meteors appears over a
        // finished tree.
        ExecuteJobMeteorToCommonMeteor();
        Analytics.AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstEnterTalent());
    }

    /// <summary>
    /// Spreads talents, already sorted, evenly along the path's longer side, each in the middle of
    /// its own step.
    /// </summary>
    private void RefreshPath(SceneObject path, List<TalentInfo> talents)
    {
        const int UsualCount = 5;
        var room = path.Rect!.Size;
        bool isBranch = room.X > room.Y;
        // A branch is divided into at least five steps, so short ones keep the usual spacing: 3
        // talents on a width of 1000 get steps of 200 and stand at -400, -200 and 0. A trunk uses
        // its whole height: 2 talents on 600 stand at 150 and -150, from the top down.
        float step = isBranch ? room.X / Math.Max(talents.Count, UsualCount) : room.Y / Math.Max(talents.Count, 1);
        for (int i = 0; i < talents.Count; i++)
        {
            var made = NodeTemplate.Object.Copy(path);
            made.Name = $"Talent{talents[i].Path}_{talents[i].SortIndex}";
            float along = step * (i + 0.5f);
            made.LocalPosition = isBranch ? new Vector3(along - (room.X / 2), 0, 0) : new Vector3(0, (room.Y / 2) - along, 0);
            made.SetActive(true);
            var node = made.Get<NewTalentItem>()!;
            // The thread spans one step to the next node; trunk nodes and the last of a branch get
            // none.
            node.Init(talents[i].Config, threadLength: isBranch && i + 1 < talents.Count ? step : 0);
            node.Button.Click.Add(() => Choose(node));
            nodes.Add(node);
        }
    }

    private void Choose(NewTalentItem node)
    {
        _curChoseItem = node;
        RefreshUi();
        // Ids without a card are dropped; if none is left, no preview opens.
        var cards = node.config.showCardId.IsHasContent()
            ? node.config.showCardId.ToIntList(';').FindAll(id => ConfigureManager.Instance.GetNewCard(id) is not null)
            : [];
        if (cards.Count > 0 && Windows.showPopupWindow<UITalentUnlockCardPreview>() is { } preview)
        {
            preview.Show(curJob, node.config, cards);
            // The preview animates only after the talent has really been learnt, since UnlockItem
            // passes the callback on to Learn.
            preview.Price.Button.Click.Add(() => UnlockItem(preview.PlayUnlockAni));
        }
    }
}
