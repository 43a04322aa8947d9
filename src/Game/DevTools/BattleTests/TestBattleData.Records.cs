/*
 * Declares the records that TestBattleData holds and TestRecords stores as JSON. RoleShow
 * describes one side of a battle, while CardActionIntention and BuffIntention each describe one
 * effect to try out. The serializer matches members by name, so a renamed one silently falls back
 * to its default at the next read.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// The stored forms: each member is named and ordered as here.
public sealed partial class TestBattleData
{
    /// <summary>
    /// A constant, because it serves as a default parameter value below.
    /// </summary>
    private const string Empty = StringExtend.EmptyCell;

    /// <summary>
    /// Lists compare by reference, so two of these with equal content are still not equal.
    /// </summary>
    public sealed record RoleShow
    {
        public JobData role { get; init; } = new();

        public List<CardData> cardHand { get; init; } = [];

        public List<BuffData> buffs { get; init; } = [];
    }

    /// <summary>
    /// Each parameter has a default, so that RoleShow can make one without stored data.
    /// </summary>
    public sealed record JobData(
        int level = 1, int exp = 100, int hp = 100, int hpmax = 100, int mp = 10, int mpTemp = 10, int action = 10, int drawcard = 2,
        int coin = 1000, int dizness = 0, int diznessmax = 10, bool blockProperties = false)
    {
        public List<Card> addCards { get; init; } = [];

        public List<Buff> addBuffs { get; init; } = [];
    }

    public sealed record Card(int cardId = 1, int num = 1);

    public sealed record Buff(int buffId = 1, int layer = 1);

    /// <summary>
    /// Has no defaults, so code that makes one must give all the values.
    /// </summary>
    public sealed record CardData(
        int cardID, string cardName, int cardType, int ManaCost, int ActionCost, string costIntention, List<Intention> intentions);

    public sealed record BuffData(int buffID, int layer, string name, string languageName, int isOverlay, List<Intention> intentions);

    public sealed record Intention(string namekey, string Timing, string condition, string intentionType, string target, string functions);

    public sealed record CardActionIntention(
        bool isPlayer = true, int cardId = 4, string selfAnimation = "SpellcastingShoot", string selfEffect = "EffectsPowerUp",
        string enemyEffect = "EffectsFire2", string selfFloat = "Attacking!", string enemyFloat = "Oha~~~")
    {
        /// <summary>
        /// Stands outside the parameter list because a parameter's default cannot be a new list.
        /// </summary>
        public List<TestCardConfig> cardConfigsList { get; init; } = [];

        public string IsAffectedByBuff { get; init; } = Empty;

        public bool enable { get; init; }
    }

    public sealed record TestCardConfig(string condition = Empty, string function = Empty, bool IsTarget = true);

    public sealed record BuffIntention(int buffID = 4, string function = Empty, bool IsTarget = true, bool enable = false);
}
