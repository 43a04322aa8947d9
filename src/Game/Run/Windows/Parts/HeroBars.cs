namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The hero's life and his way to the next level, each a bar with a label "Text".</summary>
public sealed class HeroBars : Component, IInterfaceElement
{
    public Slider Life { get; set; } = null!;

    public Slider Experience { get; set; } = null!;

    public void Show(HeroData hero)
    {
        var tables = ConfigureManager.Instance;
        int top = tables.GetMaxPlayerLevel();
        int needed = tables.GetLevelUp(int.Min(hero.level + 1, top))?.exp ?? 0;
        Show(Life, hero.hp, hero.maxhp);
        Show(Experience, hero.level >= top ? needed : hero.exp, needed);
    }

    private static void Show(Slider bar, int part, int whole)
    {
        bar.Value = whole > 0 ? (float)part / whole : 0;
        bar.Object.Need<Label>("Text").Text = $"{part}/{whole}";
    }
}
