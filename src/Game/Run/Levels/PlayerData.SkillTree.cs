namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

// A job's skill tree: groups of runes, each with a head (level 1) and its followers (level 2), and the ultra runes (level 3).
public sealed partial class PlayerData
{
    private const int FavouredRunes = 2;
    private const int RunesOnOffer = 3;

    private PlayerConfig? JobRow => Tables.GetPlayerConfig(Hero.job);

    private IEnumerable<List<int>> Groups => (JobRow?.randomSkill).ToParaList('|').Select(static group => group.ToIntList(';'));

    /// <summary>The runes on offer for a level; after a head its followers are favoured, after a follower the other heads.</summary>
    public List<int> GetUpgradeRune(int nextLevel, List<int> ridList)
    {
        RuneManager.Instance.CheckThisFloorRuneData();
        var offer = new List<int>();
        if (nextLevel == Tables.GetMaxPlayerLevel())
        {
            Fill(FavouredRunes, UltraRunesBeside(ridList));
            return offer;
        }

        List<int> excluded = [.. JobDataRune.GetAllRunes(Job), .. RuneManager.Instance.ThisLevelShowedRunes];
        int last = Hero.lastEquipIdFromLvUp;
        bool wasHead = last != 0 && Tables.GetRune(last) is { level: not (2 or -1) };
        Fill(FavouredRunes, wasHead ? GetPreviewTalentLv2(last).Except(excluded) : GetPreviewTalentLv1(excluded));
        Fill(RunesOnOffer, GetPreviewTalentLv2().Except(excluded).Except(offer));
        return offer;

        void Fill(int size, IEnumerable<int> candidates)
        {
            for (List<int> left = [.. candidates]; offer.Count < size && left.Count > 0;)
            {
                offer.Add(left.RandMgrPop(popout: true, isUseSeed: true));
            }
        }
    }

    /// <summary>The top level's runes that could be offered, other than these.</summary>
    public IEnumerable<int> UltraRunesBeside(List<int> offered) =>
        GetPreviewTalentLv3().Except(offered).Where(static id => Tables.GetRune(id) is { } rune && rune.CanDrop() && !rune.IsHave());

    /// <summary>The worn runes of the tree that have this level.</summary>
    public List<int> GetOrderLevelTalent(int level) => HeroExtern.GetAllEquipOrderLv(Hero, level);

    /// <summary>The heads that are not among these.</summary>
    public List<int> GetPreviewTalentLv1(List<int> curhas) => [.. Groups.SelectMany(static group => group.Take(1)).Except(curhas)];

    /// <summary>The other runes of this one's group.</summary>
    public List<int> GetPreviewTalentLv2(int id) => Groups.FirstOrDefault(group => group.Contains(id))?.FindAll(other => other != id) ?? [];

    /// <summary>The followers of all groups.</summary>
    public List<int> GetPreviewTalentLv2() => [.. Groups.SelectMany(static group => group.Skip(1))];

    public List<int> GetPreviewTalentLv3() => (JobRow?.untraSkill).ToIntList(';');
}
