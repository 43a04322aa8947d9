namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>A card to copy.</summary>
public sealed class CopyPickPrompt(IReadOnlyList<int> cards, Action<int> picked) : DeckPickPrompt(cards, picked);
