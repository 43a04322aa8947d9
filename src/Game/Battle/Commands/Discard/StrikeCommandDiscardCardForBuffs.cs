/*
 * Discards chosen hand cards through the base class and counts them by type in layers, which
 * OnSelectCardFinish then turns into buffs. The lists types and buffs belong together place by
 * place, so buffs needs at least as many entries as types.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Chosen hand cards are discarded; for each, the acting role gets a layer of the buff that goes with its type.</summary>
public sealed class StrikeCommandDiscardCardForBuffs(
    bool isPlayer, bool isTargetSelf, int needSelectNum, IReadOnlyList<int> types, IReadOnlyList<int> buffs)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    private readonly int[] layers = new int[types.Count];

    public override KeyedText GetDesc() => NeedSelectNum == int.MaxValue ? new("UICutAnyCards") : new("UICutCards", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    public bool PaysFor(BattleData_Card card) => types.Contains(card.Type);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        base.DealDataSelectedCard(card, index);
        // With types 1 and 2, choosing two cards of type 1 and one of type 3 gives layers 2 and 0:
        // the third card earns nothing.
        for (int i = 0; i < types.Count; i++)
        {
            layers[i] += types[i] == card.Type ? 1 : 0;
        }
    }

    protected override void OnSelectCardFinish()
    {
        for (int i = 0; i < layers.Length; i++)
        {
            if (layers[i] > 0)
            {
                GiveBuff(buffs[i], layers[i]);
            }
        }
    }
}
