namespace Dusmere.Game;

// The steps of the HUD's entry. Its parts never call each other: each hears the steps that concern it.

/// <summary>The battle is built: the HUD comes in, and opens the first turn.</summary>
public sealed class BattleUiEventShowEnterAni : BaseEvent;

/// <summary>Everything leaves the screen until the entry brings it.</summary>
public sealed class BattleUiEventHideAllBattleUi : BaseEvent;

public sealed class BattleUiEventHidePlayerInfo : BaseEvent;

public sealed class BattleUiEventShowPlayerInfo : BaseEvent;

public sealed class BattleUiEventHideMonsterInfo : BaseEvent;

public sealed class BattleUiEventShowMonsterInfo : BaseEvent;

public sealed class BattleUiEventHideMonsterName : BaseEvent;

public sealed class BattleUiEventShowMonsterName : BaseEvent;

public sealed class BattleUiEventHidePlayerBuff : BaseEvent;

public sealed class BattleUiEventShowPlayerBuff : BaseEvent;

public sealed class BattleUiEventHideMonsterBuff : BaseEvent;

public sealed class BattleUiEventShowMonsterBuff : BaseEvent;
