namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// Plays one run about as an attentive person would, with any hero: the measure by which content is tuned. It knows no card,
/// buff or rune by its id, but finds out what they do by rehearsing, and it never sees the order of a deck or the next draw of chance.
/// </summary>
public class SensibleRunPlayer : IRunPlayer
{
    // A story can be walked in a circle by somebody who always likes the same button best.
    private const int MostPromptsInARow = 60;

    private readonly SensibleFighter fighter;
    private readonly PromptChooser chooser;
    private readonly RandomRunPlayer whim;
    private readonly Wayfarer wayfarer;
    private int promptsInARow;

    /// <param name="seed">Decides all that he leaves to chance.</param>
    /// <param name="plan">The colour of cards on which he has set his heart, if any: a hero's colours are his plans.</param>
    public SensibleRunPlayer(int seed, CardColorType? plan = null)
    {
        fighter = new SensibleFighter(seed);
        var appraiser = new Appraiser(fighter, seed);
        var worths = new Worths(appraiser, new Prospects(fighter, seed), plan);
        chooser = new PromptChooser(appraiser, worths);
        wayfarer = new Wayfarer(worths);
        whim = new RandomRunPlayer(seed);
    }

    public Answer Choose(Prompt prompt)
    {
        wayfarer.PriceHeard = (prompt as HouseOffer)?.CostPrice ?? wayfarer.PriceHeard;
        return ++promptsInARow > MostPromptsInARow ? whim.Choose(prompt) : chooser.Choose(prompt);
    }

    public Answer Move(Exploration visit)
    {
        promptsInARow = 0;
        return wayfarer.Move(visit);
    }

    public virtual void PlayTurn(HeadlessBattle battle) => battle.PlayTurn(this);

    public BattleMove? NextMove(BattleDataCenter battle) => fighter.NextMove(battle);

    public IReadOnlyCollection<BattleData_Card> ChooseCards(
        StrikeCommandSelectCardBreakFlow choice, IReadOnlyList<BattleData_Card> offered, int count) =>
        fighter.ChooseCards(choice, offered, count);
}
