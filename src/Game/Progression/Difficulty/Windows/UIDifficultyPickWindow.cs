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

    public UIDifficultyPickWindow()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    /// <summary>The job whose levels are shown; set by the opener.</summary>
    public JobData? job { get; set; }

    /// <summary>Told the level that was chosen.</summary>
    public Action<int>? OnSelectDiff { get; set; }

    public Button? BtnBack { get; set; }

    public SceneObject? MainPanel { get; set; }

    /// <summary>One level, copied for each.</summary>
    public SceneObject? itemTemplate { get; set; }

    public SceneObject? container { get; set; }

    protected override void OnStarted()
    {
        if (ScreenManager.Instance.IsPad() && MainPanel is not null)
        {
            MainPanel.LocalScale = new Vector3(0.95f, 0.95f, 1);
        }

        BtnBack?.Click.Add(Close);
        int ceiling = job?.curCouldChoseMaxDifficultyLv ?? 0;
        for (int i = 0; i < ConfigureManager.Instance.defaultConfig.OpenDifficultyNum; i++)
        {
            if (UIExtern.AddPrefabChild(container!, itemTemplate!, needRestScale: true).Get<DifficultyItem>() is not { } item)
            {
                continue;
            }

            int level = i;
            bool isPassed = job?.PassDiffuculty.Contains(level) == true;
            item.ShowItem(level, level <= ceiling, isPassed);
            item.BtnStarGame?.Click.Add(() => OnSelectDiff?.Invoke(level));
            if (level == ceiling && !isPassed)
            {
                item.PlayTipEffectAni();
            }

            itemList.Add(item);
        }
    }
}
