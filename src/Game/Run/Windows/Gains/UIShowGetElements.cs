/*
 * Lists the elements of the prompt, one item for each with a count above zero, and ties two guides
 * for the elementalist to the window's start and its close.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Engine;

/// <summary>The elements that the elementalist has been given.</summary>
[TemplatePath("PopWindow/UIShowGetElements")]
public sealed class UIShowGetElements : ShowcaseWindow<ElementsGainNotice>
{
    /// <summary>Each item is a picture with a label "Count".</summary>
    public UIContainer Elements { get; set; } = null!;

    protected override float Patience => 0.6f;

    protected override void OnStarted()
    {
        base.OnStarted();
        UIElementalistGuideElement.Init();
        // The second guide hangs on the close listener, so it doesn't start while this window is
        // still up.
        windowCloseListener += UIElementalistGuideAffusion.Init;
    }

    protected override void Show()
    {
        // Fire 2, Ice 1 and Dark 3 give three items; an element with a count of zero gets none.
        var gained = Enum.GetValues<ElementType>().Where(element => Prompt.ElementInfo.Count(element) > 0);
        Elements.Fresh([.. gained], (item, element, _) =>
        {
            item.Get<Image>()!.Sprite = element.GetIcon();
            item.Need<Label>("Count").Text = $"+{Prompt.ElementInfo.Count(element)}";
        });
    }
}
