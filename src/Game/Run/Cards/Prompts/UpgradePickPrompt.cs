namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>A card to upgrade.</summary>
public class UpgradePickPrompt(IReadOnlyList<int> cards, Action<int> picked) : DeckPickPrompt(cards, picked);
