namespace Dusmere.Game;

/// <summary>The hero gains something that stays with him: a skill or a rune.</summary>
public abstract class AbilityGainNotice : Notice;
