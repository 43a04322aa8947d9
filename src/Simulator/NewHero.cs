namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The hero with which a job starts, before runes and talents.</summary>
internal static class NewHero
{
    public static HeroData Of(int job)
    {
        var row = ConfigureManager.Instance.GetPlayerConfig(job) ?? throw new KeyNotFoundException($"There is no job {job}.");
        var hero = new HeroData
        {
            job = job,
            hp = row.initialHp,
            maxhp = row.initialHp,
            mp = row.initialMp,
            action = row.initialAp,
            cardNum = row.initialCardDrawPerTurn,
            maxHandCard = row.maxHandCard,
            StartHandNumber = row.StartHandNumber,
            criticalDamage = row.CriticalDamage,
            coin = row.gold,
            level = 1,
        };
        foreach (string id in row.cardSlot.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            hero.cards.Add(id.ToInt());
        }

        return hero;
    }
}
