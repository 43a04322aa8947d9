namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>How the battles of one game open: what the static switches of the bootstrap and the hero's controller stand for.</summary>
internal sealed class BattleSwitches
{
    public bool IsPlayerRoundFirst = true;
    public bool IsMonsterRandomInitCard = true;
    public bool IsPlayerRandomInitCard = true;
    public bool IsRandomDrawCard = true;
    public bool IsShowEnemyStun = true;

    public static BattleSwitches Instance => GameContext.Current.Get<BattleSwitches>();
}
