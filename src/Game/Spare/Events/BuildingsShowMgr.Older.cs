namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// What the older shops asked about the hero and his deck, and what they gave.
public sealed partial class BuildingsShowMgr
{
    /// <summary>As a level: the hero's own.</summary>
    public const int OwnLevel = -233;

    private const int HighestListedLevel = 10;

    public bool HeroLevelCondition(List<int> lv, int level = OwnLevel) =>
        lv.Contains(EveryFloor) || lv.Contains(level == OwnLevel ? int.Min(Hero.level, HighestListedLevel) : level);

    public bool UpHeroLevelCondition(List<int> lv) => HeroLevelCondition(lv, int.Min(Hero.level + 1, HighestListedLevel));

    /// <summary>How often each function occurs among the deck's cards.</summary>
    public Dictionary<cardFunction, int> GetFunctionTotle() => Hero.cards
        .Select(static card => (Tables.GetNewCard(card)?.belongFunc).ToIntList(';'))
        .Where(static own => own is not [-1, ..])
        .SelectMany(static own => own)
        .CountBy(static function => (cardFunction)function)
        .ToDictionary();

    /// <summary>The share of one function among them, in whole percent.</summary>
    public int GetFunctionAdd(cardFunction func) =>
        GetFunctionTotle() is { Count: > 0 } counts ? counts.GetValueOrDefault(func) * 100 / counts.Values.Sum() : 0;

    public void ExcuteMedicamentEffect(int buffId, int buffLayer, int combatNum, int appearInBoss)
    {
        HeroExtern.AddBuffCount(Hero, new CombatBuffCount
        {
            buff = new CombatBuff { buff = buffId, layer = buffLayer },
            count = combatNum,
            isNeedAppearInBoss = appearInBoss,
        });
        Hero.medcamentBuyNum++;
    }
}
