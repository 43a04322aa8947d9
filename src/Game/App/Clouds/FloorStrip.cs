namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The floors of a chapter as a row of pages: the mark hops on to the next one, whose lock falls off.</summary>
public sealed class FloorStrip : Component, IInterfaceElement
{
    private const float HopTime = 0.45f;
    private const float HopHeight = 70;
    private const float FoldTime = 0.2f;

    /// <summary>One floor, with the children "Image", "Name" and "Lock"; the copies stand beside it.</summary>
    public SceneObject Page { get; set; } = null!;

    /// <summary>Stands above the page that the hero is on.</summary>
    public SceneObject Mark { get; set; } = null!;

    /// <summary>False on a chapter's first floor, which has no strip.</summary>
    public bool SetInfo(Chapter? chapter)
    {
        if (chapter is null || chapter.level <= 1 || chapter.level > chapter.dungeons.Count)
        {
            return false;
        }

        Object.SetActive(true);
        var pages = new List<SceneObject>();
        foreach (var floor in chapter.dungeons)
        {
            var page = UIExtern.AddPrefabChild(Page.Parent!, Page);
            pages.Add(page);
            page.Find("Lock")?.SetActive(pages.Count >= chapter.level);
            SetGroupInfo(page, floor, pages.Count);
        }

        InterfaceLayout.Current.Settle();
        StartRoutine(Hop(pages[chapter.level - 2], pages[chapter.level - 1]));
        return true;
    }

    /// <summary>Folds up, as it has unfolded.</summary>
    public void Fold() => Object.ScaleTo(new Vector3(1, 0, 1), FoldTime).SetEase(Ease.InBack).OnComplete(() => Object.SetActive(false));

    private static void SetGroupInfo(SceneObject page, Dungeon floor, int dungLevel)
    {
        if (ConfigureManager.Instance.GetExploreSecene(floor.secene) is { } row)
        {
            page.Need<Image>("Image").Sprite = SpriteSets.Current.Get("NextLevel", row.sceneLevel ?? "");
            page.Need<Label>("Name").Text = $"{LocalizationManager.Instance.GetString(row.name)} LV{dungLevel}";
        }
    }

    private IEnumerator<Wait> Hop(SceneObject from, SceneObject to)
    {
        var start = Mark.LocalPosition with { X = from.LocalPosition.X };
        Mark.LocalPosition = start;
        yield return Wait.Seconds(HopTime);
        to.PlayAnimations("start", below: true);
        yield return Wait.Seconds(HopTime);
        Tweens.Run(HopTime, part => Mark.LocalPosition = start + new Vector3(
            (to.LocalPosition.X - start.X) * part, MathF.Sin(part * MathF.PI) * HopHeight, 0)).SetEase(Ease.Linear).SetTarget(Mark);
        yield return Wait.Seconds(HopTime);
        to.PunchScale(0.08f, 0.4f);
    }
}
