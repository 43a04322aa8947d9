namespace Dusmere.Game;

// These commands change nothing: they mark in the flow that something happened. Conditions and timings look for them, and
// the view, the turn loop and the monster's controller hear them when the view has reached them.

/// <summary>A role's HP ran out.</summary>
public sealed class StrikeCommandRoleDied(BattleData_Role role) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public BattleData_Role role { get; } = role;
}

/// <summary>A dead role has HP again.</summary>
public sealed class StrikeCommandRebirth(BattleData_Role role) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public BattleData_Role role { get; } = role;

    /// <summary>The other side was dead by then, too.</summary>
    public bool IsPerishTogether { get; } = role.oppositeRole.IsDead;
}

public sealed class StrikeCommandEscape(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);

/// <summary>The monster is bought off. Only ever raised as an event, by the HUD's button.</summary>
public sealed class StrikeCommandBride(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);

public sealed class StrikeCommandCounter(bool isPlayer, bool isTargetSelf, BattleData_Card card) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Card BattleDataCard { get; } = card;
}

public sealed class StrikeCommandImmune(bool isPlayer, bool isTargetSelf, BattleData_Intention intention) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionBeImmuned { get; } = intention;
}

public sealed class StrikeCommandRebound(bool isPlayer, bool isTargetSelf, BattleData_Intention intention) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionRebound { get; } = intention;
}

/// <summary>A buff acts: the HUD flashes it, and a rune with it.</summary>
public sealed class StrikeCommandBuffTriggered(bool isPlayer, bool isTargetSelf, int buffId, int runeId) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int buffId { get; } = buffId;

    public int runeId { get; } = runeId;
}

/// <summary>Stands for a function that does nothing, so that its intention still counts as raised.</summary>
public sealed class StrikeCommandNULL(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);

public sealed class StrikeCommandHasCrit(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);

/// <summary>A limit on the loss of HP was used up.</summary>
public sealed class StrikeCommandSubHpLockTrigger(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf);

/// <summary>The monster was stunned, perhaps several times at once.</summary>
public sealed class StrikeCommandHadRemovedCard(bool isPlayer, bool isTargetSelf, int stunnedNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int StunnedNum { get; } = stunnedNum;
}

public sealed class StrikeCommandBubble(bool isPlayer, bool isTargetSelf, string textKey, string soundKey, int level) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public string TextKey { get; } = textKey;

    public string SoundKey { get; } = soundKey;

    /// <summary>Decides how long the bubble stays.</summary>
    public int Level { get; } = level;
}

public sealed class StrikeCommandHideElementBall(bool isPlayer, bool isTargetSelf) : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf);

public sealed class StrikeCommandExcuteSkillCanUse(bool isPlayer, bool isTargetSelf, bool canUse) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool SkillCanUse { get; } = canUse;
}
