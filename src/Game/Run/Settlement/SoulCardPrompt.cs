namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>The necromancer may bind the beaten monster's soul into a card, for psionic points.</summary>
/// <param name="card">The soul.</param>
/// <param name="settled">Notes, before the run is saved, that this offer is no longer due.</param>
public sealed class SoulCardPrompt(NewCard card, Action? settled = null) : Prompt
{
    public NewCard Card { get; } = card;

    public int Price => Card.psionicPrice;

    public bool CanMake => PlayerData.Instance.Hero.psionicNum >= Price;

    public override IEnumerable<Answer> Answers =>
        CanMake ? [new(nameof(Make), Card.id, Make), new(nameof(Skip), Skip)] : [new(nameof(Skip), Skip)];

    public void Make()
    {
        if (!CanMake)
        {
            Refuse("UITipNotEnoughPsionic");
            return;
        }

        Finish(done =>
        {
            settled?.Invoke();
            PlayerData.Instance.AddPsionoc(-Price);
            CardManager.Instance.AddPickedCard(Card.id, done);
            PlayerData.Instance.SaveData();
        });
    }

    public void Skip() => Finish(done => (settled + done)());
}
