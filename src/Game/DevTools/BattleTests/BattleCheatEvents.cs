namespace Dusmere.Game;

/// <summary>The cheat panels' button.</summary>
public sealed class BattleEventKillEnemy : BattleEventBase;

/// <summary>The HUD drops all its buff icons.</summary>
public sealed class BattleEventTest_ClearBuff : BaseEvent;
