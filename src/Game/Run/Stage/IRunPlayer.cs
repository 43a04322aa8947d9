namespace Dusmere.Game;

/// <summary>Whoever plays a run. It only decides, so the same player serves a <see cref="HeadlessRun"/> and the screens.</summary>
public interface IRunPlayer : IBattlePlayer
{
    /// <summary>One of the prompt's <see cref="Prompt.Answers"/>.</summary>
    Answer Choose(Prompt prompt);

    /// <summary>One of the map's <see cref="Exploration.Moves"/>.</summary>
    Answer Move(Exploration visit);

    /// <summary>Plays the hero's turn of a battle without a screen, up to its end or the battle's.</summary>
    void PlayTurn(HeadlessBattle battle);
}
