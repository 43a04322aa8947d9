/*
 * Copies the changing state of a role out to a Backup and back again, so that a preview can play
 * on the real role and leave no trace. Save and Restore mirror each other value by value; the
 * lists are copied, but the cards and buffs in them stay the same objects. Of a buff only the
 * layer is kept besides, in a list that runs parallel to the buffs. CopyForView goes another way:
 * it makes a second role for the view and leaves this one as it is.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Runtime.InteropServices;
using Dusmere.QellData;

/// <summary>Puts a role aside before a preview and back after it, and makes pictures of it for the view.</summary>
public sealed partial class BattleData_Role
{
    /// <summary>
    /// Overwrites the whole backup, so one object serves any number of previews but holds just the
    /// latest save. A new value that a battle can change needs a line here, in Restore and, if the
    /// view shows it, in CopyForView.
    /// </summary>
    internal void Save(Backup backup)
    {
        backup.Hero.Read(heroData);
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
        // Layers is filled by Add, unlike the lists above. Without the clearing, a save of layers
        // 3 and 1 followed by one of 2 would leave 3, 1, 2, and Restore would give the first buff
        // 3.
        backup.Layers.Clear();
        foreach (var buff in buffs)
        {
            backup.Layers.Add(buff.layer);
        }
    }

    /// <summary>
    /// Needs a Save before it: a fresh backup would set the numbers to 0 and empty the lists.
    /// </summary>
    internal void Restore(Backup backup)
    {
        // Writes into the existing record instead of replacing it, so whoever holds heroData sees
        // the old numbers again.
        backup.Hero.Write(heroData);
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
        // The list must be back before the loop, which pairs buffs and layers by index. If A had 3
        // layers and B 1, and the preview raised A to 5 and added C, the list returns to A and B,
        // and then A to 3.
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
            // Cards are shared with the battle, but a buff's layer is written in place, also by
            // Restore; a shared buff would change under the view.
            copy.buffs.Add(buff.CopyForView(copy));
        }

        return copy;
    }

    /// <summary>
    /// Makes the target equal to the source, whatever it held: 5 cards copied into a list of 8
    /// leave 5. SetCount comes first because it may move the target to a larger array, and a span
    /// taken earlier would point to the old one. Room already there is used again.
    /// </summary>
    private static void Copy<T>(List<T> from, List<T> to)
    {
        CollectionsMarshal.SetCount(to, from.Count);
        CollectionsMarshal.AsSpan(from).CopyTo(CollectionsMarshal.AsSpan(to));
    }

    internal sealed class Backup
    {
        /// <summary>
        /// Has to stay a field: Read changes the struct, and through a property it would fill a
        /// temporary copy that is then lost.
        /// </summary>
        public HeroNumbers Hero;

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

        /// <summary>
        /// Entry i belongs to entry i of Buffs.
        /// </summary>
        public List<int> Layers { get; } = [];
    }

    /// <summary>The numbers of a hero record that a battle changes.</summary>
    internal struct HeroNumbers
    {
        private int hp;
        private int maxhp;
        private int cardNum;
        private int maxHandCard;
        private int action;
        private int mp;
        private int coin;
        private int dizziness;
        private int maxDizziness;
        private int psionicNum;
        private float criticalDamage;
        private float standardCritalRate;
        private float currentCritalRate;
        private float standardIndependentCritalRate;
        private float currentIndependentCritalRate;
        private float independentCriticalDamage;
        private float fleeRate;

        /// <summary>
        /// Takes just the numbers listed here. Others, such as level or MaxCritalRatio, aren't put
        /// back, so a rule that changes one of them in battle needs it added as a field, here and
        /// in Write.
        /// </summary>
        public void Read(HeroData hero)
        {
            hp = hero.hp;
            maxhp = hero.maxhp;
            cardNum = hero.cardNum;
            maxHandCard = hero.maxHandCard;
            action = hero.action;
            mp = hero.mp;
            coin = hero.coin;
            dizziness = hero.dizziness;
            maxDizziness = hero.maxDizziness;
            psionicNum = hero.psionicNum;
            criticalDamage = hero.criticalDamage;
            standardCritalRate = hero.StandardCritalRate;
            currentCritalRate = hero.CurrentCritalRate;
            standardIndependentCritalRate = hero.StandardIndependentCritalRate;
            currentIndependentCritalRate = hero.CurrentIndependentCritalRate;
            independentCriticalDamage = hero.IndependentCriticalDamage;
            fleeRate = hero.fleeRate;
        }

        /// <summary>
        /// Must assign all that Read took; a number left out would keep the value the preview gave
        /// it.
        /// </summary>
        public readonly void Write(HeroData hero)
        {
            hero.hp = hp;
            hero.maxhp = maxhp;
            hero.cardNum = cardNum;
            hero.maxHandCard = maxHandCard;
            hero.action = action;
            hero.mp = mp;
            hero.coin = coin;
            hero.dizziness = dizziness;
            hero.maxDizziness = maxDizziness;
            hero.psionicNum = psionicNum;
            hero.criticalDamage = criticalDamage;
            hero.StandardCritalRate = standardCritalRate;
            hero.CurrentCritalRate = currentCritalRate;
            hero.StandardIndependentCritalRate = standardIndependentCritalRate;
            hero.CurrentIndependentCritalRate = currentIndependentCritalRate;
            hero.IndependentCriticalDamage = independentCriticalDamage;
            hero.fleeRate = fleeRate;
        }
    }
}
