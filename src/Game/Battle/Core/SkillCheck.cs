namespace Dusmere.Game;

/// <summary>Why a skill or a potion can or can't be used now.</summary>
public enum SkillCheck
{
    Usable,

    /// <summary>It is not the hero's turn, a choice of cards is open, somebody is dead, or the potion is gone.</summary>
    NotNow,

    /// <summary>Action or mana is short, or an effect forbids all skills.</summary>
    Unaffordable,

    /// <summary>A condition of its row doesn't hold, or it would change nothing.</summary>
    Unfit,
}
