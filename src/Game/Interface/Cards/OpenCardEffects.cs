/*
 * Switches a card's outline light and its extra effects according to the level of the card found
 * by its id; an unknown id changes nothing.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The light around cards of higher levels.</summary>
public sealed class OpenCardEffects : Component, IInterfaceElement
{
    public Image OutLine { get; set; } = null!;

    public SceneObject? ExtraEffectLv2 { get; set; }

    public List<SceneObject> ExtraEffectLv3 { get; set; } = [];

    public void openEffects(int CardId)
    {
        if (ConfigureManager.Instance.GetNewCard(CardId) is not { } card)
        {
            return;
        }

        int level = card.ShownLevel();
        if (level > 1 && card.GetOutBattleOutLight() is { } light)
        {
            OutLine.Sprite = light;
            OutLine.Object.SetActive(true);
        }

        ExtraEffectLv2?.SetActive(card.CardLevel == 2);
        // Set on each call, not just at level 3, so that a lower card shown next switches these
        // effects off again.
        foreach (var effect in ExtraEffectLv3)
        {
            effect.SetActive(level == 3);
        }
    }
}
