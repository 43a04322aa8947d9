namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A building bounces when the hero steps in, and twinkles while he is inside.</summary>
public sealed class BuildEffects : Component
{
    public SceneObject Building { get; set; } = null!;

    public SceneObject BuildingEffect { get; set; } = null!;

    public void ShowBuildingEffect()
    {
        if (!Building.IsTweening())
        {
            Building.PunchScale(0.2f * Building.LocalScale.X, 1, 5, 0.5f);
        }

        BuildingEffect.SetActive(true);
    }

    public void HideBuildingEffect() => BuildingEffect.SetActive(false);
}
