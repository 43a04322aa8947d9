namespace Dusmere.Game;

public sealed class BattleEventMonsterDeathStopAI : BattleEventBase;

/// <summary>The monster was reborn outside its round.</summary>
public sealed class BattleEventMonsterRebirthAI : BattleEventBase;

/// <summary>The monster was reborn in its round and goes on playing.</summary>
public sealed class BattleEventMonsterRebirthPlayCard : BattleEventBase;

/// <summary>The monster's card is done: its controller plays the next.</summary>
public sealed class BattleEventMonsterRescumePlayCard : BattleEventBase;

/// <summary>The view begins to show a monster's card.</summary>
public sealed class BattleEventMonsterPausePlayCard : BattleEventBase;
