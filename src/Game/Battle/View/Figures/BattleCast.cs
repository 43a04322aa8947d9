namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>How all figures fight. A costume fights like its hero, and a figure that isn't listed like any other of its side.</summary>
public sealed class BattleCast : Component
{
    public List<AnimationData> Heroes { get; set; } = [];

    public List<AnimationData> Monsters { get; set; } = [];

    public AnimationData Of(FigurePlan? plan, bool isPlayer)
    {
        string name = plan?.Name[(plan.Name.LastIndexOf('/') + 1)..] ?? "";
        return (isPlayer ? Heroes.Find(hero => hero.Figure == name.Split('_')[0]) : Monsters.Find(monster => monster.Figure == name))
            ?? new AnimationData();
    }
}
