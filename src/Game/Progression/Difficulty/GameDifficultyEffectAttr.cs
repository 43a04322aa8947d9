namespace Dusmere.Difficulty;

using Dusmere.Game;

/// <summary>Files a difficulty effect under the key that the difficulty table names.</summary>
public sealed class GameDifficultyEffectAttr(string funckey, string form)
    : RuleAttribute<GameDiffEffect>("difficultyEffect", funckey, form);
