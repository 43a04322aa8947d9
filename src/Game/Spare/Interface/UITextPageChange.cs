/*
 * Shows a label page by page, with a button for each direction. OnStarted looks for the label on
 * its own object and puts Initialize off briefly; Initialize sets up paging and the buttons, and
 * all page changes then go through Turn.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Turns the pages of a long text.</summary>
public sealed class UITextPageChange : Component, IInterfaceElement
{
    private Label? _txt;
    private int _curPage = 1;

    public Button? BtnNext { get; set; }

    public Button? BtnLast { get; set; }

    protected override void OnStarted()
    {
        _txt = Get<Label>();
        TimerManager.Instance.addDelayTimerf(0.001f, _ => Initialize(), this);
    }

    private void Initialize()
    {
        if (_txt is not null)
        {
            _txt.Overflow = TextOverflow.Page;
            BtnNext?.Click.Add(ExcuteButtonNext);
            BtnLast?.Click.Add(ExcuteButtonLast);
            // A step of 0 stays on the page and sets which buttons show.
            Turn(0);
        }
    }

    private void ExcuteButtonNext() => Turn(1);

    private void ExcuteButtonLast() => Turn(-1);

    private void Turn(int by)
    {
        int pages = _txt!.Layout.PageCount;
        // Pages count from 1. Max is needed because Clamp throws when its upper bound, here a
        // PageCount of 0, is below the lower.
        _curPage = Math.Clamp(_curPage + by, 1, Math.Max(pages, 1));
        _txt.Layout.Page = _curPage;
        BtnLast?.Object.SetActive(_curPage > 1);
        BtnNext?.Object.SetActive(_curPage < pages);
    }
}
