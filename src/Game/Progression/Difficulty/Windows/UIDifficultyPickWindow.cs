namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The voices in which a tale can be told. A job may choose up to its own ceiling.</summary>
[TemplatePath("PopWindow/UIDifficultyPickWindow")]
public sealed class UIDifficultyPickWindow : PopupWindow
{
    private readonly List<DifficultyItem> itemList = [];
    private DifficultyItem? turned;

    public UIDifficultyPickWindow()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    /// <summary>The job whose levels are shown; set by the opener.</summary>
    public JobData? job { get; set; }

    /// <summary>Told the level that was chosen.</summary>
    public Action<int>? OnSelectDiff { get; set; }

    /// <summary>Told the level whose reward is asked for.</summary>
    public Action<int>? OnPreviewDiffReward { get; set; }

    public Button BtnBack { get; set; } = null!;

    /// <summary>Lies on the card that shows its back, and turns it again.</summary>
    public Button BtnReturnToFace { get; set; } = null!;

    public SceneObject MainPanel { get; set; } = null!;

    /// <summary>One level, copied for each.</summary>
    public SceneObject itemTemplate { get; set; } = null!;

    public SceneObject container { get; set; } = null!;

    protected override void OnStarted()
    {
        if (ScreenManager.Instance.IsPad())
        {
            MainPanel.LocalScale = new Vector3(0.95f, 0.95f, 1);
        }

        BtnBack.Click.Add(Close);
        BtnReturnToFace.Click.Add(() => turned?.ReturnToFace(() => BtnReturnToFace.Object.SetActive(false)));
        for (int level = 0; level < ConfigureManager.Instance.defaultConfig.OpenDifficultyNum; level++)
        {
            AddCard(level);
        }
    }

    private void AddCard(int level)
    {
        if (UIExtern.AddPrefabChild(container, itemTemplate, needRestScale: true).Get<DifficultyItem>() is not { } item)
        {
            return;
        }

        int ceiling = job?.curCouldChoseMaxDifficultyLv ?? 0;
        bool isPassed = job?.PassDiffuculty.Contains(level) == true;
        item.Object.Name = $"Level{level}";
        item.ShowItem(level, level <= ceiling, isPassed);
        item.BtnStarGame?.Click.Add(() => OnSelectDiff?.Invoke(level));
        item.BtnRewardPreview?.Click.Add(() => OnPreviewDiffReward?.Invoke(level));
        item.BtnIcon?.Click.Add(() => TurnToBack(item));
        if (level == ceiling && !isPassed)
        {
            item.PlayTipEffectAni();
        }

        itemList.Add(item);
    }

    private void TurnToBack(DifficultyItem item)
    {
        if (itemList.Exists(static card => card.isTweening))
        {
            return;
        }

        // There is one return button: a card left on its back could never be turned again, nor started.
        if (turned is { Back.ActiveSelf: true })
        {
            turned.ReturnToFace(null);
        }

        turned = item;
        if (BtnReturnToFace.Object is { } button)
        {
            button.SetParent(item.Object, keepWorldPlace: false);
            button.SetActive(true);
        }

        item.ToBack();
    }
}
