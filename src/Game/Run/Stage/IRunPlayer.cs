namespace Dusmere.Game;

/// <summary>Whoever plays a <see cref="HeadlessRun"/>.</summary>
public interface IRunPlayer
{
    /// <summary>One of the prompt's <see cref="Prompt.Answers"/>.</summary>
    Answer Choose(Prompt prompt);

    /// <summary>One of the map's <see cref="Exploration.Moves"/>.</summary>
    Answer Move(Exploration visit);

    /// <summary>Plays the hero's turn of a battle, up to its end or the battle's.</summary>
    void PlayTurn(HeadlessBattle battle);
}
