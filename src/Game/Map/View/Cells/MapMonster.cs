namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

/// <summary>A monster on its cell: the figure of the fight, made small.</summary>
public sealed class MapMonster : Component
{
    private const float Size = 0.98f;
    private const float EliteSize = 1.22f;

    public Figure Body { get; set; } = null!;

    /// <summary>Its class, on a seal at its feet.</summary>
    public Picture Badge { get; set; } = null!;

    /// <summary>Over the monster that carries a key card: the card, and its glitter.</summary>
    public SceneObject KeySign { get; set; } = null!;

    public ParticleSystem KeyMark { get; set; } = null!;

    /// <summary>The glitter's colour at each difficulty.</summary>
    public Color[] KeyColors { get; set; } = [];

    public void Show(int monsterId, bool isKeyMonster)
    {
        var row = ConfigureManager.Instance.GetMonster(monsterId);
        Body.Plan = MonsterPrefabManager.Instance.GetMonsterPrefab(monsterId);
        if (Body.Plan is not null)
        {
            float size = MonsterConfigExtern.IsMonLvS(row) ? EliteSize : Size;
            Body.FitInto(size * 1.6f, size);
        }

        Badge.Sprite = row?.GetMonLvTypeIcon();
        if (isKeyMonster)
        {
            ExecuteKeyMonsterEffect();
        }
    }

    private void ExecuteKeyMonsterEffect()
    {
        if (KeyColors.ElementAtOrDefault(PlayerData.Instance.Hero.difficulty) is { A: > 0 } colour)
        {
            KeyMark.Colors = [colour.WithAlpha(0), Color.White, colour, colour.WithAlpha(0)];
            KeySign.SetActive(true);
        }
    }
}
