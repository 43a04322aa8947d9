namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text;
using Dusmere.ProtoConfig;

/// <summary>
/// One card of a battle. It lies in at most one zone of one role; a card that has left every zone can still be found by
/// its id until the battle ends.
/// </summary>
/// <remarks>
/// All numbers that play can change sit in one <see cref="State"/>. The first change during a preview puts the old state
/// aside, and the end of the preview puts it back.
/// </remarks>
public sealed partial class BattleData_Card
{
    private State state;
    private State stateBeforePreview;
    private float[] valuesBeforePreview = [];
    private int previewOfBackup;

    internal BattleData_Card(CardDefinition definition, BattleData_Role role)
    {
        dataCenter = role.dataCenter;
        Definition = definition;
        id = dataCenter.Ids.NewID();
        var row = definition.Row;
        state = new State
        {
            RoleId = role.id,
            ActionCost = row.actionCost,
            ManaCost = row.manaCost,
            IsExile = row.isExile,
        };
        SavedValue = new CardSavedValue(this, definition.SavedValues);
        var from = new IntentionFrom(EIntentionFrom.FromCard, row.id, id, this);
        intentions = new BattleData_Intention[definition.Intentions.Count];
        for (int i = 0; i < intentions.Length; i++)
        {
            intentions[i] = BattleData_Intention.CreateIntention(definition.Intentions[i], from, role);
        }

        if (intentions.Length > 0)
        {
            intentions[0].IsInternalIntentionMaskAnim = true;
            intentions[^1].IsInternalIntentionMaskAnim = true;
        }
    }

    public ulong id { get; }

    public BattleDataCenter dataCenter { get; }

    public CardDefinition Definition { get; }

    public NewCard config => Definition.Row;

    /// <summary>The cost first, then the effects in the order of the row, the finish last; none when the row names none.</summary>
    public BattleData_Intention[] intentions { get; }

    public CardSavedValue SavedValue { get; }

    public CardSimulateResult simulaterResult { get; } = new();

    /// <summary>What the last preview said about playing the card.</summary>
    public PlayResult Result { get; set; }

    /// <summary>The last preview found the card playable and its backlight conditions fitting.</summary>
    public bool IsInSpecial { get; set; }

    public ulong roleId
    {
        get => state.RoleId;
        set => Changing().RoleId = value;
    }

    public BattleData_Role Role => dataCenter.getRole(state.RoleId);

    public int Type => config.cardType;

    public int Element => config.ElementsType;

    /// <summary>Paid with action points; any other card with mana.</summary>
    public bool IsPaidWithAction => config.costIconType == 2;

    public ELeaveHandType eLeaveHandType
    {
        get => state.LeaveHandType;
        set => Changing().LeaveHandType = value;
    }

    public ECardPlayedTypeOnce CardPlayedTypeOnce
    {
        get => state.PlayedTypeOnce;
        set => Changing().PlayedTypeOnce = value;
    }

    public int temp_ActionCost
    {
        get => state.ActionCost;
        set => Changing().ActionCost = value;
    }

    /// <summary>An extra action cost that ends when the card leaves the hand.</summary>
    public int ActionCostWithLeaveBack
    {
        get => state.ActionCostWithLeaveBack;
        set => Changing().ActionCostWithLeaveBack = value;
    }

    /// <summary>The action cost with all its parts; writing sets the card's own part alone.</summary>
    public int TempActionCost
    {
        get => state.ActionCost + state.ActionCostWithRoundBack + state.ActionCostWithLeaveBack;
        set => Changing().ActionCost = value;
    }

    /// <summary>What the card's own part becomes when the cost shown changes by so much, within limits. The other parts stay.</summary>
    public int GetChangedActionCost(int change, int max = int.MaxValue) =>
        state.ActionCost + int.Clamp(TempActionCost + change, 0, max) - TempActionCost;

    public int temp_ManaCost
    {
        get => state.ManaCost;
        set => Changing().ManaCost = value;
    }

    /// <summary>1: the card leaves the battle once it was played.</summary>
    public int temp_isExile
    {
        get => state.IsExile;
        set => Changing().IsExile = value;
    }

    /// <summary>The card stays in hand at the end of the turn.</summary>
    public bool NeedReserve
    {
        get => state.NeedReserve;
        set => Changing().NeedReserve = value;
    }

    public int forbidCount
    {
        get => state.ForbidCount;
        set => Changing().ForbidCount = value;
    }

    public int FrozenCount
    {
        get => state.FrozenCount;
        set => Changing().FrozenCount = value;
    }

    public bool IsForbid => state.ForbidCount > 0;

    public bool IsFrozen => state.FrozenCount > 0;

    /// <summary>
    /// A monster's card has lost its turn, frozen or knocked out of the hand. Until it has been played, neither can happen to it again:
    /// one card a turn would else hold a master for ever.
    /// </summary>
    public bool IsOwedTurn
    {
        get => state.IsOwedTurn;
        set => Changing().IsOwedTurn = value;
    }

    public bool IsFreezable => !IsFrozen && !IsOwedTurn;

    /// <summary>The card face shows a damage number.</summary>
    public bool IsHasCardDamagePoint => config.CardfaceMark is 1 or 2;

    public bool IsHasCardShieldPoint => config.CardfaceMark == 3;

    public int RealDamagePoint => simulaterResult.IsInit ? simulaterResult.CardDamagePoint : config.CardfaceNum;

    public int RealShieldPoint => simulaterResult.IsInit ? simulaterResult.cardShieldPoint : config.CardfaceNum;

    /// <summary>A fresh card of a row; none when there is no such row.</summary>
    public static BattleData_Card? CreateCard(int cardID, BattleData_Role role)
    {
        var definition = role.dataCenter.Tables.Card(cardID);
        if (definition is null)
        {
            Debug.LogErrorFormat("[NewCard][{0}] 无法找到!", cardID);
            return null;
        }

        return CreateCard(definition, role);
    }

    internal static BattleData_Card CreateCard(CardDefinition definition, BattleData_Role role)
    {
        var card = new BattleData_Card(definition, role);
        role.dataCenter.allCards.Add(card.id, card);
        return card;
    }

    /// <summary>A new card like another one, with its values and costs; freezes and bans stay behind.</summary>
    public static BattleData_Card CreateCard(BattleData_Card source)
    {
        var card = CreateCard(source.Definition, source.Role);
        card.SavedValue.CopyValues(source.SavedValue);
        card.CopyCost(source);
        return card;
    }

    public void CopyCost(BattleData_Card other)
    {
        ref var own = ref Changing();
        own.ActionCost = other.state.ActionCost;
        own.ActionCostBack = other.state.ActionCostBack;
        own.ActionCostRound = other.state.ActionCostRound;
        own.ActionCostWithRoundBack = other.state.ActionCostWithRoundBack;
        own.ActionCostWithLeaveBack = other.state.ActionCostWithLeaveBack;
        own.ManaCost = other.state.ManaCost;
    }

    public BattleData_Intention? GetCostIntention() => intentions.Length == 0 ? null : intentions[0];

    public BattleData_Intention GetFinishIntention()
    {
        if (intentions.Length > 0)
        {
            return intentions[^1];
        }

        Debug.LogError("Card has no FinishIntention!");
        return BattleData_Intention.CreateIntention(
            SyntheticIntention.Finish, new IntentionFrom(EIntentionFrom.FromCard, config.id, id, this), Role);
    }

    /// <summary>Nothing changes the action cost while a card is played: this much is known without a preview.</summary>
    public bool IsShortOfAction => config.actionCost >= 0 && intentions.Length > 0 && Role.Action < TempActionCost;

    /// <summary>Needs the result of a preview: the costs compared are those that the play really takes.</summary>
    public PlayResult IsCanPlay(BattleData_Role? role, CardSimulateResult result)
    {
        if (role is null)
        {
            return PlayResult.ParaIsNull;
        }

        if (IsForbid)
        {
            return PlayResult.BuffForbid;
        }

        if (IsFrozen)
        {
            return PlayResult.Frozen;
        }

        if (role.IsForbidCardType(Type))
        {
            return PlayResult.BuffForbid;
        }

        if (role.MpAll < result.mpCost)
        {
            return PlayResult.ManaLimit;
        }

        if (role.Action < result.actionCost)
        {
            return PlayResult.ActionLimit;
        }

        return AreConditionsFit(role) ? PlayResult.Success : PlayResult.ConditionLimit;
    }

    public bool AreConditionsFit(BattleData_Role role) => IsFit(Definition.Conditions, role, Definition.IsConditionLogicNot);

    public bool IsCanSpecialBackColor(BattleData_Role role) =>
        IsFit(Definition.SpecialBackColorconditions, role, Definition.IsLightConditionLogicNot);

    /// <summary>A cost for some turns of the owner; 0 turns: for the rest of the battle.</summary>
    public void SetActionCostWithBack(int aimCost, int round)
    {
        ref var own = ref Changing();
        if (own.ActionCostRound < 1)
        {
            own.ActionCostBack = own.ActionCost;
        }

        own.ActionCostRound = round;
        own.ActionCost = aimCost;
    }

    /// <summary>Counts a cost for some turns down; tells whether it ran out just now.</summary>
    public bool RefreshActionCostBack()
    {
        if (state.ActionCostRound <= 0)
        {
            return false;
        }

        ref var own = ref Changing();
        own.ActionCostRound--;
        if (own.ActionCostRound > 0)
        {
            return false;
        }

        own.ActionCost = own.ActionCostBack;
        return true;
    }

    public void RefreshForbidAndFrozen()
    {
        if (IsForbid)
        {
            forbidCount--;
        }

        if (IsFrozen)
        {
            FrozenCount--;
            IsOwedTurn |= !IsFrozen && !Role.isPlayer;
        }
    }

    /// <summary>5 stands for any element.</summary>
    public bool IsFitElement(int element) => element == 5 ? Element is >= 1 and <= 4 : Element == element;

    /// <summary>The card belongs to another role from now on; mostly it then acts for that role, too.</summary>
    public void HandOver(BattleData_Role owner, bool isActingForNewOwner = true)
    {
        roleId = owner.id;
        IsOwedTurn = false;
        if (isActingForNewOwner)
        {
            foreach (var intention in intentions)
            {
                intention.roleId = owner.id;
            }
        }

        dataCenter.Events.Raise(new BattleEventCardOwnerChanged(this, owner));
    }

    /// <summary>Where the played card flies to; the one-time destination is used up.</summary>
    public ECardZone TryGetPlayedAnimResult()
    {
        var once = CardPlayedTypeOnce;
        CardPlayedTypeOnce = ECardPlayedTypeOnce.NULL;
        return once switch
        {
            ECardPlayedTypeOnce.HAND => ECardZone.Hand,
            ECardPlayedTypeOnce.DECK => ECardZone.Deck,
            ECardPlayedTypeOnce.GRAVE => ECardZone.Grave,
            ECardPlayedTypeOnce.EXILE => ECardZone.Exile,
            _ => temp_isExile == 1 ? ECardZone.Exile : config.NotEnterGrave == 1 ? ECardZone.Deck : ECardZone.Grave,
        };
    }

    public bool IsPlayedAnimExile() =>
        CardPlayedTypeOnce == ECardPlayedTypeOnce.EXILE || (CardPlayedTypeOnce == ECardPlayedTypeOnce.NULL && temp_isExile == 1);

    public string GetLogInfo()
    {
        var text = new StringBuilder();
        foreach (var intention in intentions)
        {
            text.Append(LogBattle.getIntentionLogInfo(intention));
        }

        return text.ToString();
    }

    public string LogName() => $"{config.name}_{id}";

    public override string ToString() => config.NameCH();

    /// <summary>Call before changing anything of the card that isn't a property here.</summary>
    internal void Touch()
    {
        int preview = dataCenter.Preview.Number;
        if (preview != 0 && previewOfBackup != preview)
        {
            previewOfBackup = preview;
            stateBeforePreview = state;
            valuesBeforePreview = SavedValue.Values;
            dataCenter.Preview.Remember(this);
        }
    }

    internal Backup Save() => new(state, SavedValue.Values, GetCostIntention()?.roleId ?? 0);

    internal void Restore(in Backup backup)
    {
        (state, SavedValue.Values) = (backup.State, backup.Values);
        if (GetCostIntention() is { } first && first.roleId != backup.ActsFor)
        {
            foreach (var intention in intentions)
            {
                intention.roleId = backup.ActsFor;
            }
        }
    }

    internal void EndPreview()
    {
        state = stateBeforePreview;
        SavedValue.Values = valuesBeforePreview;
    }

    private bool IsFit(IReadOnlyList<IntentionDataConditionBase> conditions, BattleData_Role role, bool isLogicNot) =>
        conditions.Count == 0 || RowConditions.FindUnfit(config.id, conditions, new ConditionParams(role), isLogicNot) is null;

    private ref State Changing()
    {
        Touch();
        return ref state;
    }

    internal readonly record struct Backup(State State, float[] Values, ulong ActsFor);

    internal struct State
    {
        public ulong RoleId;
        public ELeaveHandType LeaveHandType;
        public ECardPlayedTypeOnce PlayedTypeOnce;
        public int ActionCost;
        public int ActionCostWithRoundBack;
        public int ActionCostWithLeaveBack;
        public int ActionCostBack;
        public int ActionCostRound;
        public int ManaCost;
        public int IsExile;
        public bool NeedReserve;
        public int ForbidCount;
        public int FrozenCount;
        public bool IsOwedTurn;
    }
}
