/*
 * Signals with no data of their own; EventCenter tells them apart by class.
 */
namespace Dusmere.Events;

using Dusmere.Game;

public sealed class BattleEvent_PlayerStartTurn : BaseEvent;

public sealed class BattleEvent_EnemyStarTurn : BaseEvent;

public sealed class CloseUIPickCharactor : BaseEvent;

public sealed class BlockPlayersCardMouseEvent : BaseEvent;
