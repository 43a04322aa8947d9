namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Plays a sound of the sound table when its window opens.</summary>
public sealed class PanelSoundEffect : Component, IInterfaceElement
{
    public string soundClip { get; set; } = "";

    protected override void OnStarted() => AudioManager.Shot(ConfigureManager.Instance.GetSoundEffects(soundClip));
}

/// <summary>Plays sounds of the sound table for events of an animation.</summary>
public sealed class EventCallbackSoundEffect : Component
{
    public void play(string soundClip) => AudioManager.Shot(ConfigureManager.Instance.GetSoundEffects(soundClip));
}

/// <summary>Asks the map to start its music anew.</summary>
public sealed class SoundEventPlayExploreSceneBgm : BaseEvent;

/// <summary>Asks the map for its ambient sound.</summary>
public sealed class SoundEventPlayExploreSceneSound : BaseEvent;

/// <summary>The keys that sound components may name.</summary>
public static class SoundKeys
{
    public static readonly string[] keys =
    [
        "Button", "Close", "TapCard", "DropCard", "StartGame", "SetRunes", "HeroRun", "Fight", "Bandage", "HeroLevelUp", "Buy",
        "RandomAccident", "Notice", "CardLevelUp", "DeleteCard", "GetRune", "YourTurn", "EndTurn", "FailToPlayCard", "DragCard",
        "PlayCard", "DrawCard", "PreyFrame", "ExileCard", "WinBattle", "Lose", "Victory", "CardShop", "Chest", "DrinkWater",
        "HealthPool", "UIAnvil", "Unlock", "UIAttributeShop",
    ];
}
