namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>Two arrows and a page number for a list that is shown a page at a time.</summary>
public sealed class PageTurner : Component, IInterfaceElement
{
    private Action? showPage;
    private int perPage;
    private int pageCount = 1;

    public Button PageUpBtn { get; set; } = null!;

    public Button PageDownBtn { get; set; } = null!;

    public Label PageNum { get; set; } = null!;

    /// <summary>An arrow that leads nowhere is taken away, not only greyed.</summary>
    public bool HidesArrows { get; set; }

    public int CurrentPageIndex { get; private set; }

    /// <summary>Turns to the first page of a list of so many entries.</summary>
    public void Open(int count, int countOnePage, Action show)
    {
        (perPage, showPage) = (countOnePage, show);
        pageCount = Math.Max(1, (count + perPage - 1) / perPage);
        Turn(0);
    }

    public IEnumerable<T> OnPage<T>(IEnumerable<T> all) => all.Skip(CurrentPageIndex * perPage).Take(perPage);

    public void ShowPageUp() => Turn(CurrentPageIndex - 1);

    public void ShowPageDown() => Turn(CurrentPageIndex + 1);

    private void Turn(int page)
    {
        CurrentPageIndex = Math.Clamp(page, 0, pageCount - 1);
        PageNum.Text = $"{CurrentPageIndex + 1}/{pageCount}";
        Offer(PageUpBtn, CurrentPageIndex > 0);
        Offer(PageDownBtn, CurrentPageIndex < pageCount - 1);
        showPage?.Invoke();
    }

    private void Offer(Button arrow, bool leadsOn)
    {
        arrow.Interactable = leadsOn;
        arrow.Object.SetActive(leadsOn || !HidesArrows);
    }
}
