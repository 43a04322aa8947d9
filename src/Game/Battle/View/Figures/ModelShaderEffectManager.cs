namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Changes a number of a figure's material slowly, for the whole of it or for what it holds.</summary>
public sealed class ModelShaderEffectManager : Component
{
    private const float ChangeTime = 0.5f;

    /// <param name="parts">0 the body, 1 what the left hand holds, 2 what the right hand holds, 3 all of them.</param>
    public void ExcuteShaderChange(int parts, string variableName, float toValue)
    {
        var figure = Object.GetOrAdd<Figure>();
        Material?[] materials = parts switch
        {
            0 => [figure.OwnMaterial],
            1 => [figure.MaterialOf("shield")],
            2 => [figure.MaterialOf("weapon")],
            3 => [figure.OwnMaterial, figure.MaterialOf("shield"), figure.MaterialOf("weapon")],
            _ => [],
        };
        foreach (var material in materials)
        {
            material?.NumberTo(variableName, toValue, ChangeTime);
        }
    }
}
