namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One sign on a hero's board: a dark hole until it is lit, with a number if the board counts.</summary>
public sealed class JobToken : Component, IInterfaceElement
{
    private int lastBuffLayer;

    /// <summary>The buff whose layers it counts.</summary>
    public int Buff { get; set; }

    /// <summary>The buff whose layers say how many there can be, or 0.</summary>
    public int BuffMax { get; set; }

    /// <summary>From so many layers on it is lit.</summary>
    public int LitFrom { get; set; } = 1;

    public SceneObject Lit { get; set; } = null!;

    public Label Number { get; set; } = null!;

    public ParticleSystem effect { get; set; } = null!;

    /// <summary>Tells whether there is more of it than before.</summary>
    public bool Show(BattleData_Role hero)
    {
        int layers = hero.getBuffLayer(Buff);
        bool isGain = layers > lastBuffLayer;
        Number.Tell(BuffMax == 0 ? $"{layers}" : $"{layers}/{hero.getBuffLayer(BuffMax)}");
        Lit.Reveal(layers >= LitFrom);
        if (isGain && layers >= LitFrom)
        {
            effect.Play();
        }

        lastBuffLayer = layers;
        return isGain;
    }
}
