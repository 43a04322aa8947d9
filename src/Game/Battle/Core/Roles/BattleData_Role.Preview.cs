namespace Dusmere.Game;

using System.Collections.Generic;
using System.Runtime.InteropServices;
using Dusmere.QellData;

/// <summary>Puts a role aside before a preview and back after it, and makes pictures of it for the view.</summary>
public sealed partial class BattleData_Role
{
    internal void Save(Backup backup)
    {
        CopyNumbers(heroData, backup.Hero);
        backup.HpLock = hpLock;
        backup.AddHpLockAbs = AddHpLockAbs;
        backup.SubHpLockAbs = SubHpLockAbs;
        backup.Action = action;
        backup.Mp = mp;
        backup.Mpt = mpt;
        backup.CanDrawCard = CanDrawCard;
        backup.IsDead = IsDead;
        backup.IsStun = IsStun;
        backup.ShufflePectRoundStart = shufflePectRoundStart;
        Copy(cardDecks, backup.Deck);
        Copy(cardHands, backup.Hand);
        Copy(cardGraves, backup.Grave);
        Copy(cardDeserts, backup.Exile);
        Copy(forbidCardTypes, backup.ForbidCardTypes);
        Copy(buffs, backup.Buffs);
        backup.Layers.Clear();
        foreach (var buff in buffs)
        {
            backup.Layers.Add(buff.layer);
        }
    }

    internal void Restore(Backup backup)
    {
        CopyNumbers(backup.Hero, heroData);
        hpLock = backup.HpLock;
        AddHpLockAbs = backup.AddHpLockAbs;
        SubHpLockAbs = backup.SubHpLockAbs;
        action = backup.Action;
        mp = backup.Mp;
        mpt = backup.Mpt;
        CanDrawCard = backup.CanDrawCard;
        IsDead = backup.IsDead;
        IsStun = backup.IsStun;
        shufflePectRoundStart = backup.ShufflePectRoundStart;
        Copy(backup.Deck, cardDecks);
        Copy(backup.Hand, cardHands);
        Copy(backup.Grave, cardGraves);
        Copy(backup.Exile, cardDeserts);
        Copy(backup.ForbidCardTypes, forbidCardTypes);
        Copy(backup.Buffs, buffs);
        for (int i = 0; i < buffs.Count; i++)
        {
            buffs[i].layer = backup.Layers[i];
        }
    }

    /// <summary>A picture of the role: values and lists of its own, the same cards, buffs that act on nothing.</summary>
    internal BattleData_Role CopyForView(BattleDataCenter picture)
    {
        var copy = new BattleData_Role(picture, this)
        {
            heroData = Util_BattleDataCopy.CopyData(heroData),
            configId = configId,
            hpLock = hpLock,
            AddHpLockAbs = AddHpLockAbs,
            SubHpLockAbs = SubHpLockAbs,
            action = action,
            mp = mp,
            mpt = mpt,
            CanDrawCard = CanDrawCard,
            IsDead = IsDead,
            IsStun = IsStun,
            shufflePectRoundStart = shufflePectRoundStart,
        };
        Copy(cardDecks, copy.cardDecks);
        Copy(cardHands, copy.cardHands);
        Copy(cardGraves, copy.cardGraves);
        Copy(cardDeserts, copy.cardDeserts);
        Copy(forbidCardTypes, copy.forbidCardTypes);
        Copy(ActiveSkills, copy.ActiveSkills);
        foreach (var buff in buffs)
        {
            copy.buffs.Add(buff.CopyForView(copy));
        }

        return copy;
    }

    // All that a battle changes of a hero record.
    private static void CopyNumbers(HeroData from, HeroData to)
    {
        to.hp = from.hp;
        to.maxhp = from.maxhp;
        to.cardNum = from.cardNum;
        to.maxHandCard = from.maxHandCard;
        to.action = from.action;
        to.mp = from.mp;
        to.coin = from.coin;
        to.dizziness = from.dizziness;
        to.maxDizziness = from.maxDizziness;
        to.psionicNum = from.psionicNum;
        to.criticalDamage = from.criticalDamage;
        to.StandardCritalRate = from.StandardCritalRate;
        to.CurrentCritalRate = from.CurrentCritalRate;
        to.StandardIndependentCritalRate = from.StandardIndependentCritalRate;
        to.CurrentIndependentCritalRate = from.CurrentIndependentCritalRate;
        to.IndependentCriticalDamage = from.IndependentCriticalDamage;
        to.fleeRate = from.fleeRate;
    }

    private static void Copy<T>(List<T> from, List<T> to)
    {
        CollectionsMarshal.SetCount(to, from.Count);
        CollectionsMarshal.AsSpan(from).CopyTo(CollectionsMarshal.AsSpan(to));
    }

    internal sealed class Backup
    {
        public HeroData Hero { get; } = new();

        public int HpLock { get; set; }

        public int AddHpLockAbs { get; set; }

        public int SubHpLockAbs { get; set; }

        public int Action { get; set; }

        public int Mp { get; set; }

        public int Mpt { get; set; }

        public bool CanDrawCard { get; set; }

        public bool IsDead { get; set; }

        public bool IsStun { get; set; }

        public float? ShufflePectRoundStart { get; set; }

        public List<BattleData_Card> Deck { get; } = [];

        public List<BattleData_Card> Hand { get; } = [];

        public List<BattleData_Card> Grave { get; } = [];

        public List<BattleData_Card> Exile { get; } = [];

        public List<int> ForbidCardTypes { get; } = [];

        public List<BattleData_Buff> Buffs { get; } = [];

        public List<int> Layers { get; } = [];
    }
}
