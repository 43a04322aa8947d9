namespace Dusmere.Game;

/// <summary>The player's answer to a page; conditions get to see it.</summary>
/// <param name="choiceIndex">The place of the button among those that the page has.</param>
public abstract record RandomEventMessage(int choiceIndex);

/// <summary>A button of a page with choices was pressed.</summary>
public sealed record RandomEventMessageOptionChoice(int choiceIndex) : RandomEventMessage(choiceIndex);

/// <summary>A card was offered (index 1), or the deck had none to offer (index 0).</summary>
public sealed record RandomEventMessageWorshipCard(int choiceIndex, int cardValue = 0) : RandomEventMessage(choiceIndex);
