namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

// Throws the hand away, deals the test cards and plays them through the table, cycle after cycle.
public sealed partial class TestConfigManager
{
    private const int Cycles = 20;
    private const float SecondsBeforeStart = 3;
    private const float SecondsOfRest = 0.5f;

    private Routine? autoPlay;

    /// <summary>The cards of one cycle, in the order in which they are played.</summary>
    public List<int> cardToPlayArray { get; set; } = [211, 105, 107];

    /// <summary>The shortest wait before a play, in seconds.</summary>
    public float timeMin { get; set; } = 0.2f;

    public float timeMax { get; set; } = 1.5f;

    /// <summary>The cycles still to run.</summary>
    public int testNum { get; set; } = Cycles;

    /// <summary>A card was missing or refused, which ends the run.</summary>
    public bool isHasError { get; set; }

    /// <summary>A run uses its cycles up and keeps its error; this makes ready for another.</summary>
    public void Rewind(List<int> cards) => (cardToPlayArray, testNum, isHasError) = (cards, Cycles, false);

    public void AutoPlayCards()
    {
        if (GamePlayerManager.Instance is not { } table)
        {
            Log("不在战斗中");
        }
        else if (autoPlay is not { IsRunning: true })
        {
            autoPlay = table.StartRoutine(AutoPlay(table.PlayerZone));
        }
    }

    public void TestDiscardAllHand(BattleView_RoleZones PlayerZone)
    {
        Log("自动弃牌");
        var hand = PlayerZone._Hand.Cards.Select(static view => view.CardData).ToList();
        if (hand.Find(static card => card.Role.isPlayer)?.Role is { } role)
        {
            hand.ForEach(card => role.HandToGrave(card));
            role.dataCenter.Events.Raise(new BattleEventMoveHandToGrave(hand, role, isNeedShow: false));
        }
    }

    /// <summary>A card that asks for a choice waits for the developer's answer.</summary>
    private static bool IsTableStill() => BattleViewManager_Cards.Instance is { IsHasCardAnimToWait: false, IsInStopLogic: false };

    private IEnumerator<Wait> AutoPlay(BattleView_RoleZones zones)
    {
        yield return Wait.Seconds(SecondsBeforeStart);
        Log("自动打牌开始");
        while (testNum > 0 && !isHasError && !BattleDataCenter.Instance.IsRoleDead)
        {
            testNum--;
            TestDiscardAllHand(zones);
            yield return Wait.Seconds(zones._Grave.AnimTime + SecondsOfRest);
            DealTestCards();
            yield return Wait.Seconds(zones._Hand.AnimTime + SecondsOfRest);
            for (int i = 0; i < cardToPlayArray.Count && !isHasError; i++)
            {
                yield return Wait.For(Play(zones._Hand, cardToPlayArray[i]));
            }
        }

        Log("测试结束 " + (isHasError ? "error" : "正常"));
    }

    private void DealTestCards()
    {
        Log("加测试牌");
        TestBattleData.Instance?.Enabled = true;
        var battle = BattleDataCenter.Instance;
        var hero = battle.BattleDataPlayer;
        foreach (int id in cardToPlayArray.Where(ConfigureManager.Instance.newCardConfig.ContainsKey))
        {
            var card = BattleData_Card.CreateCard(id, hero)!;
            hero.SafeAddHandCard(card);
            hero.Action += card.TempActionCost;
        }

        // The table lays out whatever it finds missing.
        battle.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
    }

    private IEnumerator<Wait> Play(BattleView_HandZone hand, int id)
    {
        if (hand.GetCardByID(id) is not { } card)
        {
            Log("无测试牌");
            isHasError = true;
            yield break;
        }

        float seconds = float.Lerp(timeMin, timeMax, System.Random.Shared.NextSingle());
        yield return Wait.Seconds(seconds);
        LogBattle.LogAutoTest("QA打牌", $"{seconds} {card.CardData.config.name}");
        card.TestPlay(isPlayed => isHasError = !isPlayed);
        if (!isHasError && !IsTableStill())
        {
            yield return Wait.Until(IsTableStill);
            yield return Wait.Seconds(2 * hand.AnimTime);
        }
    }
}
