/*
 * Holds the test set-ups for both sides, one card action and one buff, and moves them to and from
 * the preferences through TestRecords. OnCreated loads all four; switching the object on runs Act,
 * which saves them, and the base class then switches it off again.
 */
namespace Dusmere.Game;

/// <summary>Hand-written set-ups for both sides of a battle. They are read when it is made, and written when it is switched on.</summary>
public sealed partial class TestBattleData : OneShotSwitch<TestBattleData>
{
    /// <summary>
    /// Set-ups are stored under these keys; after a change, earlier ones are no longer found.
    /// </summary>
    public const string playerTestKey = "TestPlayerData";
    public const string monsterTestKey = "TestMonsterData";
    public const string TestCardActionKey = "TestCardAction";
    public const string TestCardTestBuffKey = "TestBuff";

    public RoleShow player { get; private set; } = new();

    public RoleShow monster { get; private set; } = new();

    public CardActionIntention cardActionTest { get; private set; } = new();

    public BuffIntention buffIntentionTest { get; private set; } = new();

    public void ReadFromPlayerData()
    {
        // Without a readable entry the two sides start afresh, while the card action and the buff
        // keep their present values.
        player = TestRecords.Read<RoleShow>(playerTestKey) ?? new();
        monster = TestRecords.Read<RoleShow>(monsterTestKey) ?? new();
        cardActionTest = TestRecords.Read<CardActionIntention>(TestCardActionKey) ?? cardActionTest;
        buffIntentionTest = TestRecords.Read<BuffIntention>(TestCardTestBuffKey) ?? buffIntentionTest;
    }

    public void SavePlayerData()
    {
        TestRecords.Write(playerTestKey, player);
        TestRecords.Write(monsterTestKey, monster);
        TestRecords.Write(TestCardActionKey, cardActionTest);
        TestRecords.Write(TestCardTestBuffKey, buffIntentionTest);
    }

    protected override void OnCreated() => ReadFromPlayerData();

    protected override void Act() => SavePlayerData();
}
