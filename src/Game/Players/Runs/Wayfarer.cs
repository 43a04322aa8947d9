namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>
/// The hero on the map: he takes what is free, looks everywhere, spends his gold, fights what his life allows, and meets
/// the boss rested. Of a cell he reads only what its picture shows.
/// </summary>
internal sealed class Wayfarer(Worths worths)
{
    private const int GoldForAnotherLook = 40;
    private const float Desperate = 0.4f;
    private const float Hurt = 0.65f;
    private const float Rested = 0.85f;
    private const float Bold = 0.75f;
    private const int KillsToWarmUp = 2;

    // Less life lost is no reason to ask again where nothing was to be had: who bleeds loses some by walking there.
    private const float Scratch = 0.1f;

    // The purse and life with which each house was entered last, and what it asked.
    private readonly Dictionary<(int Floor, int Cell), (int Gold, int Life, bool WasBossAwake, int Price)> visits = [];
    private (int Floor, Answer Move, int Gold, int Life, bool IsBossAwake)? errand;

    // From the least urgent to the most.
    private enum Urge
    {
        None,
        Leave,
        Boss,
        Rest,
        Fight,
        Bribe,
        Shop,
        Explore,
        Take,
    }

    /// <summary>What the house that he is in asks for the one thing that it offers.</summary>
    public int PriceHeard { get; set; }

    private static HeroData Hero => PlayerData.Instance.Hero;

    private static float Life => (float)Hero.hp / Hero.maxhp;

    public Answer Move(Exploration visit)
    {
        // A story or an ambush may have ended the last errand on the way.
        if (errand is var (floor, last, gold, life, isBossAwake) && floor == visit.Floor.level && visit.IsWithinReach(visit.CellOf(last)!))
        {
            visits[(floor, last.Id)] = (gold, life, isBossAwake, PriceHeard);
        }

        var move = visit.Moves.MaxBy(move =>
            (UrgeOf(move, visit), move.Verb == nameof(visit.Fight) ? Appeal(visit.CellOf(move)!, visit) : 0));
        errand = move.Verb == nameof(visit.Use) ? (visit.Floor.level, move, Hero.coin, Hero.hp, visit.Boss.IsAwake) : null;
        PriceHeard = 0;
        return move;
    }

    // Only so many can be fought before the boss drives the rest away, and the strong ones give more.
    private static int Appeal(GridData cell, Exploration visit)
    {
        int level = ConfigureManager.Instance.GetAllMonster().GetValueOrDefault(cell.enermy!.monsterID)?.level ?? 0;
        return Life < Bold || visit.Floor.DungkillMonsterNum < KillsToWarmUp
            ? -level
            : MapDataExtern.IsKeyMonster(cell) ? int.MaxValue : level;
    }

    // A bribe is no kill and gives nothing. It pays only when the next fight may be the last, and healing may lie behind the monster.
    private static bool BarsTheWay(GridData cell, Exploration visit) =>
        !MapDataExtern.IsKeyMonster(cell) && visit.Map.Beside(cell).Exists(next => next.isSearched == 0);

    private Urge UrgeOf(Answer move, Exploration visit) => move.Verb switch
    {
        nameof(visit.WalkTo) => visit.IsDoorOpen && Life < Desperate ? Urge.None : Urge.Explore,
        nameof(visit.Use) => UrgeToEnter(move, visit),
        nameof(visit.Infuse) => worths.NextInfusion() is null ? Urge.None : Urge.Take,
        nameof(visit.Fight) => Urge.Fight,
        nameof(visit.Bribe) => Life < Desperate && BarsTheWay(visit.CellOf(move)!, visit) ? Urge.Bribe : Urge.None,
        nameof(visit.FightBoss) => Urge.Boss,
        nameof(visit.Leave) => Urge.Leave,
        _ => Urge.None,
    };

    private Urge UrgeToEnter(Answer move, Exploration visit)
    {
        bool isNew = !visits.TryGetValue((visit.Floor.level, move.Id), out var last);
        bool isRicher = isNew || Hero.coin >= last.Gold + GoldForAnotherLook || (visit.Boss.IsAwake && !last.WasBossAwake);
        var kind = visit.CellOf(move)!.gridType;
        return Houses.Of(kind)?.Use switch
        {
            HouseUse.Rest =>
                Hero.coin < last.Price || (!isRicher && Hero.hp > last.Life - (Scratch * Hero.maxhp)) ? Urge.None
                : visit.IsDoorOpen ? kind == GridType.HealthPool ? Urge.None : Urge.Take
                : Life < Hurt ? Urge.Take
                : visit.Boss.IsAwake && (Life < Rested || kind != GridType.HealthPool) ? Urge.Rest
                : Urge.None,
            // A chest may bite.
            HouseUse.Find => isNew && (kind != GridType.Chest || Life > 0.35f || visit.IsDoorOpen) ? Urge.Take : Urge.None,
            _ => isRicher ? Urge.Shop : Urge.None,
        };
    }
}
