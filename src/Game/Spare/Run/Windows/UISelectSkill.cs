/*
 * Lays the prompt's runes over the fixed tags by position; Take uses the same position to find the
 * rune and hands its ID to the prompt.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>A level's runes on fixed tags, each with its own button.</summary>
[OlderTwin]
[TemplatePath("PopWindow/SelectSkill")]
public sealed class UISelectSkill : PromptWindow<LevelRunePrompt>
{
    public List<ChosePropItem> Group { get; set; } = [];

    public void Take(int place)
    {
        int rune = Prompt.Runes[place].ID;
        Debug.Log("获得了一个新技能,id为" + rune);
        Prompt.Take(rune);
    }

    protected override void Show()
    {
        foreach (var (place, tag) in Group.Index())
        {
            // Gives null past the last rune: with two runes and three tags, the third tag is
            // hidden.
            var rune = Prompt.Runes.ElementAtOrDefault(place);
            tag.Object.SetActive(rune is not null);
            if (rune is not null)
            {
                tag.ShowRun(rune).BuyBtn.Show(RunAsking.Text("UITakeIt"));
            }
        }
    }
}
