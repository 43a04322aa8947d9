namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The four elements that the elementalist carries; hidden for everybody else.</summary>
public sealed class ShowElementNum : Component, IInterfaceElement
{
    /// <summary>Fire, ice, lightning, dark.</summary>
    public List<Label> Counts { get; set; } = [];

    protected override void OnStarted()
    {
        Refresh();
        this.Listen(DataChangeType.OnElementChange, Refresh);
    }

    private void Refresh()
    {
        Object.SetActive(JobDataExtern.isElementsMage(PlayerData.Instance.JobData));
        for (int i = 0; i < Counts.Count; i++)
        {
            Counts[i].Text = $"{PlayerData.Instance.heroData?.ElementsNum?.Count(ElementType.Fire + i)}";
        }
    }
}
