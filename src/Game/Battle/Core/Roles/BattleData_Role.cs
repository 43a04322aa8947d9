namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>
/// One side of a battle: the hero or the monster. Its values, buffs and skills are here, its card zones in the files
/// beside this one.
/// </summary>
/// <remarks>All values that play can change sit in one <see cref="State"/>, which previews and pictures copy as a whole.</remarks>
public sealed partial class BattleData_Role
{
    private State state = new()
    {
        AddHpLockAbs = int.MaxValue,
        SubHpLockAbs = int.MaxValue,
        CanDrawCard = true,
        ForbidCardTypes = [],
        TwiceCards = [],
    };

    public BattleData_Role(BattleDataCenter dataCenter, bool isPlayer)
    {
        this.dataCenter = dataCenter;
        this.isPlayer = isPlayer;
        id = dataCenter.Ids.NewID();
    }

    private BattleData_Role(BattleDataCenter picture, BattleData_Role source)
    {
        dataCenter = picture;
        isPlayer = source.isPlayer;
        id = source.id;
    }

    public ulong id { get; }

    public BattleDataCenter dataCenter { get; }

    public bool isPlayer { get; }

    /// <summary>The battle's own copy of the hero record; for the monster one made from its row.</summary>
    public HeroData heroData { get; set; } = new();

    /// <summary>The hero's job, or the monster's id.</summary>
    public ref int configId => ref state.ConfigId;

    /// <summary>HP never fall below this floor.</summary>
    public ref int hpLock => ref state.HpLock;

    /// <summary>HP that may still be gained; the largest int: no limit.</summary>
    public ref int AddHpLockAbs => ref state.AddHpLockAbs;

    public ref int SubHpLockAbs => ref state.SubHpLockAbs;

    public ref bool CanDrawCard => ref state.CanDrawCard;

    public ref bool IsDead => ref state.IsDead;

    public ref bool IsStun => ref state.IsStun;

    /// <summary>It has won another turn after this one.</summary>
    public ref bool HasExtraTurn => ref state.HasExtraTurn;

    /// <summary>The next card that is drawn into the hand brings so many copies along.</summary>
    public ref int ExtraCards => ref state.ExtraCards;

    /// <summary>The draws at the end of its turns since the monster's deck was last shuffled.</summary>
    internal ref int DrawsSinceShuffle => ref state.DrawsSinceShuffle;

    /// <summary>At most one of each kind, in order of creation.</summary>
    public List<BattleData_Buff> buffs { get; } = [];

    public List<BattleData_Skill> ActiveSkills { get; } = [];

    public IReadOnlyList<int> forbidCardTypes => state.ForbidCardTypes;

    public Dictionary<int, PseudoRate> AddBuffByBuffStandardRateDict { get; } = [];

    public BattleData_Role oppositeRole => isPlayer ? dataCenter.BattleDataMonster : dataCenter.BattleDataPlayer;

    public int Action
    {
        get => state.Action;
        set => state.Action = int.Max(0, value);
    }

    public int Mp
    {
        get => state.Mp;
        set => state.Mp = int.Max(0, value);
    }

    /// <summary>Temporary mana, spent before mana.</summary>
    public int Mpt
    {
        get => state.Mpt;
        set => state.Mpt = int.Max(0, value);
    }

    public int MpAll => state.Mp + state.Mpt;

    /// <summary>How many of its next cards will act twice.</summary>
    public int CardsToActTwice => state.TwiceCards.Length;

    public int StartHandNumber => heroData.StartHandNumber;

    /// <summary>The share of the grave that returns to the deck at the start of the player's turns.</summary>
    public float ShufflePectRoundStart
    {
        get => state.ShufflePectRoundStart ??= isPlayer ? dataCenter.Tables.ShufflePectRoundStart(configId) : 1;
        set => state.ShufflePectRoundStart = value;
    }

    /// <summary>Takes a hero record over, which the battle then owns, with its skills and its deck.</summary>
    public void FromHeroData(HeroData hero)
    {
        heroData = hero;
        Action = hero.action;
        Mp = hero.mp;
        configId = hero.job;
        SetSkills(hero.skills);
        foreach (int cardId in hero.cards)
        {
            if (BattleData_Card.CreateCard(cardId, this) is { } card)
            {
                cardDecks.Add(card);
            }
        }
    }

    public void SetSkills(IReadOnlyList<SkillData> skillsData)
    {
        foreach (var data in skillsData)
        {
            if (BattleData_Skill.Create(data.id, this) is { } skill)
            {
                ActiveSkills.Add(skill);
                Debug.LogFormat("成功添加主动技能,技能ID为:{0}", data.id);
            }
        }
    }

    /// <summary>Spends mana, temporary mana first. The result is what mana had to give, below 0, or 0.</summary>
    public int ReduceMpAll(int aValue)
    {
        if (aValue < 0)
        {
            Debug.LogError("[AllMp can't add directly] Please add 'mp' or add 'mpt' individually!");
            return 0;
        }

        int rest = state.Mpt - aValue;
        state.Mpt = int.Max(0, rest);
        if (rest >= 0)
        {
            return 0;
        }

        state.Mp += rest;
        return rest;
    }

    /// <summary>Gives the turn's action points back.</summary>
    public void RegainAction()
    {
        Action = heroData.action;
        dataCenter.Events.Raise(new StrikeCommandActionChange(isPlayer, isTargetSelf: true, 0, isSetValue: false)
        {
            isDirectlyRise = true,
            m_UIDisplayValue = Action,
        });
    }

    /// <summary>Takes a gain of HP from what may still be gained. Tells whether the gain was cut.</summary>
    public bool LimitAddHp(ref int dValue, out bool isTrigger) => GameMath.TryLimit(ref state.AddHpLockAbs, ref dValue, out isTrigger);

    public bool LimitSubHp(ref int dValue, out bool isTrigger) => GameMath.TryLimit(ref state.SubHpLockAbs, ref dValue, out isTrigger);

    /// <summary>The value that a table word names; 0 for any other word.</summary>
    public int getPropertyValueByConfig(string? word) => word switch
    {
        ConstRoleProperty.action => Action,
        ConstRoleProperty.hp => heroData.hp,
        ConstRoleProperty.mp => Mp,
        ConstRoleProperty.coin => heroData.coin,
        ConstRoleProperty.mpAll => MpAll,
        _ => 0,
    };

    public BattleData_Buff? getRolesBuff(int aBuffId)
    {
        foreach (var buff in buffs)
        {
            if (buff.buffID == aBuffId)
            {
                return buff;
            }
        }

        return null;
    }

    public int getBuffLayer(int aBuffId) => getRolesBuff(aBuffId)?.layer ?? 0;

    public int GetShieldLayer() => getBuffLayer(BuffLogicManager.Shield);

    /// <summary>Sets the layers of a buff that the role has; below 1 the buff goes.</summary>
    public void setBuffLayer(int aBuffId, int aLayer)
    {
        if (getRolesBuff(aBuffId) is not { } buff)
        {
            return;
        }

        buff.layer = aLayer;
        if (aLayer < 1)
        {
            buff.UnRegistTimmings();
            buffs.Remove(buff);
        }
    }

    /// <summary>Changes a buff outside any intention, so that no other buff answers; the HUD hears of it at once.</summary>
    public void AddBuff(int buffId, int layer, bool isFromRune = false)
    {
        var command = new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf: true, buffId, layer, this, intention: null, isFromRune);
        command.DealData(dataCenter);
        dataCenter.Events.Raise(command);
    }

    public void ClearAllBuff()
    {
        foreach (var buff in buffs)
        {
            buff.UnRegistTimmings();
        }

        buffs.Clear();
    }

    public void deleteSkill(ulong aSkillId) => ActiveSkills.RemoveAll(skill => skill.id == aSkillId);

    /// <summary>
    /// Whether a skill may be released now. Potions don't count: whoever saves one shouldn't be told for the rest of the run
    /// that there is more to do.
    /// </summary>
    public bool IsHaveSkillCanPlay() =>
        isPlayer && dataCenter.Skills.Slots.Any(skill => !skill.IsPotion && dataCenter.Skills.Check(skill) == SkillCheck.Usable);

    /// <summary>Its next card makes one more pass.</summary>
    public void AddTwiceCard(AfterTwice after) => state.TwiceCards = [.. state.TwiceCards, after];

    /// <summary>Takes the oldest promise of one more pass; none without any.</summary>
    public AfterTwice? TakeTwiceCard()
    {
        if (state.TwiceCards is not [var after, .. var rest])
        {
            return null;
        }

        state.TwiceCards = rest;
        return after;
    }

    public void AddForbidCardTypes(int cardType)
    {
        if (!IsForbidCardType(cardType))
        {
            state.ForbidCardTypes = [.. state.ForbidCardTypes, cardType];
        }
    }

    public void DelForbidCardTypes(int cardType) =>
        state.ForbidCardTypes = Array.FindAll(state.ForbidCardTypes, banned => banned != cardType);

    public bool IsForbidCardType(int cardType) => Array.IndexOf(state.ForbidCardTypes, cardType) >= 0;

    public string Name() => isPlayer ? "玩家" : "怪物";

    public string NameEn() => isPlayer ? "Player" : "Monster";

    public override string ToString() => Name();

    internal struct State
    {
        public int ConfigId;
        public int HpLock;
        public int AddHpLockAbs;
        public int SubHpLockAbs;
        public int Action;
        public int Mp;
        public int Mpt;
        public bool CanDrawCard;
        public bool IsDead;
        public bool IsStun;
        public bool HasExtraTurn;
        public float? ShufflePectRoundStart;

        public int ExtraCards;
        public int DrawsSinceShuffle;

        // These are replaced when they change, never written to: copies share them.
        public int[] ForbidCardTypes;

        /// <summary>One entry for each extra pass that its next cards make.</summary>
        public AfterTwice[] TwiceCards;
    }
}
