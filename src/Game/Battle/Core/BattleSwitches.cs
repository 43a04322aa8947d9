namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>How battles open. The guided battles of the tutorial set these, and set them back when they end.</summary>
public sealed class BattleSwitches
{
    public static BattleSwitches Instance => GameContext.Current.Get<BattleSwitches>();

    public bool isPlayerRoundFirst { get; set; } = true;

    /// <summary>The monster's opening deck is shuffled; otherwise its cards come in the order of the table.</summary>
    public bool isMonsterRandomInitCard { get; set; } = true;

    public bool isPlayerRandomInitCard { get; set; } = true;

    /// <summary>The opening hand is drawn at random; otherwise the first card of the hero's list comes first.</summary>
    public bool IsRandomDrawCard { get; set; } = true;
}
